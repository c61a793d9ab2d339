import { format } from 'date-fns/format';
import { NAMESPACES } from './namespaces';
import './signedInTexts';
import { TRANSLATIONS } from './texts';

const PLACEHOLDER = /{{(.*?)}}/g;
const TAGGED_PART = /<(\w+)>[^<]*<\/\1>/g;

function collectTexts(node: unknown, path: string): [path: string, text: string][] {
  if (typeof node === 'string') return [[path, node]];
  return Object.entries(node as object).flatMap(([name, child]) => collectTexts(child, `${path}.${name}`));
}

const texts = new Map(NAMESPACES.flatMap((namespace) => collectTexts(TRANSLATIONS.fr[namespace], namespace)));

const findPaths = (isFaulty: (text: string, path: string) => boolean) =>
  [...texts].filter(([path, text]) => isFaulty(text, path)).map(([path]) => path);

it('the tables contain the texts of all namespaces, and no text is empty', () => {
  expect(texts.size).toBeGreaterThan(1200);
  expect(findPaths((text) => text.trim() === '')).toEqual([]);
});

it('every placeholder contains a valid name of a value', () => {
  const isFaulty = (text: string) =>
    /[{}]/.test(text.replace(PLACEHOLDER, '')) ||
    [...text.matchAll(PLACEHOLDER)].some(([, inside = '']) => !/^ ?(?!ns\b)[a-z]\w*( ?|,.+)$/i.test(inside));
  expect(findPaths(isFaulty)).toEqual([]);
});

it('every pattern for a date is valid in date-fns', () => {
  const isFaulty = (text: string) =>
    [...text.matchAll(PLACEHOLDER)].some(([, inside = '']) => {
      const pattern = inside.split(',').slice(1).join(',').trim();
      return pattern !== '' && !/\d/.test(format(new Date(), pattern));
    });
  expect(findPaths(isFaulty)).toEqual([]);
});

it('every tag is closed', () => {
  expect(findPaths((text) => /<\/?\w/.test(text.replace(TAGGED_PART, '')))).toEqual([]);
});

it('every plural has a singular', () => {
  expect(
    findPaths((_text, path) => path.endsWith('_other') && !texts.has(path.replace(/_other$/, ''))),
  ).toEqual([]);
});
