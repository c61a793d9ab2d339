/*
 * Turns templates into complete HTML pages and wraps them as answers. The Markup class marks text
 * that is already HTML: `html` returns it and inserts it unchanged, while other text is escaped,
 * so templates can be nested without being escaped twice. pageAnswer puts such content into the
 * common frame with styles and an optional script.
 */
import { escapeHtml } from '../escape-html';
import type { Answer } from '../http/exchange';

/** HTML that is safe to put into a page. */
export class Markup {
  /**
   * Nothing is checked or escaped here, so wrapping text in Markup directly is a promise that it
   * is already HTML.
   */
  constructor(readonly text: string) {}
}

/** Writes HTML; everything inserted is escaped unless it is markup itself. */
export function html(strings: TemplateStringsArray, ...values: unknown[]): Markup {
  // Without a start value, `reduce` begins with the first literal part and index 1. The value at
  // index - 1 is therefore the one that stands between the previous part and this one.
  return new Markup(strings.reduce((text, part, index) => text + toMarkup(values[index - 1]) + part));
}

function toMarkup(value: unknown): string {
  if (value instanceof Markup) return value.text;
  if (Array.isArray(value)) return value.map(toMarkup).join('');
  // Null, undefined and false write nothing, so a template can use a condition directly. Zero is
  // still written as "0".
  return value == null || value === false ? '' : escapeHtml(String(value));
}

/**
 * `.choices button` keeps its automatic width although the general button rule comes later,
 * because a selector with a class is more specific.
 */
const STYLE = `
  body { margin: 0 auto; max-width: 36rem; padding: 2rem 1.25rem; font: 1rem/1.5 system-ui, sans-serif; color: #1d2433 }
  h1 { font-size: 1.5rem; line-height: 1.25 }
  table { border-collapse: collapse; width: 100% }
  td, th { padding: .4rem .75rem .4rem 0; border-bottom: 1px solid #dfe3ea; text-align: left; vertical-align: top }
  code { font-size: .9em; overflow-wrap: anywhere }
  a { color: #2f5fb3 }
  td a { white-space: nowrap }
  .amount { margin: 1.5rem 0 .25rem; font-size: 2.25rem; font-weight: 600 }
  .sums :last-child:not(tr) { padding-right: 0; text-align: right }
  .choices { display: flex; flex-wrap: wrap; gap: .5rem; margin: .5rem 0 1rem }
  .choices button { width: auto }
  form { margin: .5rem 0 }
  button, input { box-sizing: border-box; width: 100%; min-height: 2.75rem; padding: .5rem 1rem; border: 1px solid #1d2433;
    border-radius: .5rem; background: #fff; color: inherit; font: inherit }
  button { cursor: pointer }
  button.main { background: #1d2433; color: #fff }
`;

/**
 * Styles and script go in as Markup, since escaping would break the script's quotes and arrows.
 * `script` must therefore be fixed code, not text from a request.
 */
export function pageAnswer(title: string, content: Markup, { status = 200, script = '' } = {}): Answer {
  const page = html`<!doctype html>
    <html lang="fr">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${new Markup(STYLE)}
        </style>
      </head>
      <body>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
        ${script && new Markup(`<script>${script}</script>`)}
      </body>
    </html> `;
  // With `no-store`, reopening a page asks the server again and shows the current state.
  return {
    status,
    headers: {
      'Content-Type': 'text/html; charset=utf-8',
      'Cache-Control': 'no-store',
      'X-Content-Type-Options': 'nosniff',
    },
    content: page.text,
  };
}

/** The answer to a page request with parameters that the app would never send. */
export function refusalPage(): Answer {
  return pageAnswer('Adresse refusée', html`<p>Cette page ne s'ouvre que depuis l'application.</p>`, {
    status: 400,
  });
}
