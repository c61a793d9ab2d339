import { Parser } from 'htmlparser2';

/** A piece of text with one style and at most one link. */
interface Stretch {
  text: string;
  isStrong: boolean;
  /** Target of the link, as the HTML has it. */
  href?: string;
}

const STRONG_TAGS = ['b', 'strong'];
/** Elements that begin and end with a line break. */
const BLOCK_TAG = /^(blockquote|div|h\d|li|ol|p|tr|ul)$/;
/** Elements whose content is not shown. */
const HIDDEN_TAGS = ['script', 'style', 'title'];

/** Reads the text of an HTML fragment with its links and bold words, and drops everything else. */
export function readMarkup(html: string): Stretch[] {
  const stretches: Stretch[] = [];
  const openTags: { name: string; href?: string }[] = [];
  let isLineOver = false;
  const isInside = (names: string[]) => openTags.some(({ name }) => names.includes(name));
  const breakLine = () => stretches.push({ text: '\n', isStrong: false });
  const endLine = (name: string) => {
    if (BLOCK_TAG.test(name)) isLineOver ||= (stretches.at(-1)?.text ?? '\n') !== '\n';
  };

  const parser = new Parser({
    onopentag: (name, { href }) => {
      endLine(name);
      if (name === 'br' && stretches.length > 0) breakLine();
      openTags.push({ name, href });
    },
    ontext: (source) => {
      const text = source.replace(/[ \t\r\n]+/g, ' ');
      if (isInside(HIDDEN_TAGS) || (isLineOver && text === ' ')) return;
      if (isLineOver) breakLine();
      isLineOver = false;
      const href = openTags.findLast(({ name }) => name === 'a')?.href;
      stretches.push({ text, isStrong: isInside(STRONG_TAGS), ...(href && { href }) });
    },
    onclosetag: (name) => {
      openTags.pop();
      endLine(name);
    },
  });
  parser.end(html);
  return stretches;
}

/** The text of an HTML fragment in one line, without links. */
export function getMarkupText(html: string): string {
  return readMarkup(html)
    .map(({ text }) => text)
    .join('')
    .replace(/\n+/g, ' ')
    .trim();
}
