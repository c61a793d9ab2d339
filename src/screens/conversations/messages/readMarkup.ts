import { Parser } from 'htmlparser2';

/** A piece of a text that looks the same from one end to the other. */
export interface Stretch {
  text: string;
  isStrong: boolean;
  /** Where it leads, exactly as it was written. */
  href?: string;
}

const STRONG_TAGS = ['b', 'strong'];
const BLOCK_TAGS = ['br', 'div', 'li', 'p'];
/** Their content is no text. */
const HIDDEN_TAGS = ['script', 'style', 'title'];

/** The text of a small HTML fragment with its links and strong words. Nothing else of it is used. */
export function readMarkup(html: string): Stretch[] {
  const stretches: Stretch[] = [];
  const openTags: { name: string; href?: string }[] = [];
  const isInside = (names: string[]) => openTags.some(({ name }) => names.includes(name));
  const add = (text: string) => {
    const href = openTags.findLast(({ name }) => name === 'a')?.href;
    stretches.push({ text, isStrong: isInside(STRONG_TAGS), ...(href && { href }) });
  };
  const breakLine = (name: string) => {
    if (BLOCK_TAGS.includes(name) && stretches.length > 0) add('\n');
  };

  const parser = new Parser({
    onopentag: (name, { href }) => {
      breakLine(name);
      openTags.push({ name, href });
    },
    ontext: (text) => {
      if (!isInside(HIDDEN_TAGS)) add(text.replace(/[ \t\r\n]+/g, ' '));
    },
    onclosetag: () => void openTags.pop(),
  });
  parser.end(html);
  return stretches;
}

/** For where there is one line and no links. */
export function getMarkupText(html: string): string {
  return readMarkup(html)
    .map(({ text }) => text)
    .join('')
    .replaceAll('\n', ' ')
    .trim();
}
