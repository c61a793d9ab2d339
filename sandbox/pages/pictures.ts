/*
 * Serves two kinds of pictures: portraits drawn from a person's initials, and files kept in the
 * store. Both end in pictureAnswer and so get the same protective headers; drawings pass through
 * drawingAnswer first, which adds the SVG frame.
 */
import { escapeHtml } from '../escape-html';
import type { Answer, HttpRoute } from '../http/exchange';
import { notFound } from '../refusals';
import type { Store } from '../store/store';

const COLOURS = ['#2f6f6d', '#8a4f7d', '#b5651d', '#3d5a98', '#6b7a2b', '#a23b4a', '#4f5d75', '#7b5e3b'];

export function createPictureRoutes(store: Store): HttpRoute[] {
  return [
    {
      method: 'GET',
      path: '/images/people/:file',
      answer({ params }) {
        // A file name that is not digits plus ".svg" gives NaN, which is no person's id.
        const id = Number(/^(\d+)\.svg$/.exec(params.file ?? '')?.[1]);
        const { firstname, lastname } = store.users.require(id);
        const initials = firstname.charAt(0) + lastname.charAt(0);
        return drawingAnswer(
          `<rect width="200" height="200" fill="${COLOURS[id % COLOURS.length]}"/>
<text x="100" y="128" font-family="sans-serif" font-size="80" text-anchor="middle" fill="#fff">${escapeHtml(initials)}</text>`,
          { width: 200, height: 200 },
        );
      },
    },
    {
      method: 'GET',
      path: '/files/:name',
      // Looks the file up by the whole request path, so keys in `store.files` must include
      // "/files/".
      answer({ path }) {
        const file = store.files.get(path);
        if (!file) throw notFound();
        return pictureAnswer(file.type, file.data);
      },
    },
  ];
}

/**
 * `content` is inserted as it is. Callers must escape any text in it, as the portrait does with
 * initials.
 */
export function drawingAnswer(content: string, { width, height }: { width: number; height: number }): Answer {
  return pictureAnswer(
    'image/svg+xml',
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`,
  );
}

/** The headers keep browsers from running scripts in uploaded files. */
function pictureAnswer(type: string, content: string | Buffer): Answer {
  return {
    status: 200,
    headers: {
      'Content-Type': type,
      'Cache-Control': 'private, max-age=3600',
      'X-Content-Type-Options': 'nosniff',
      'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; sandbox",
    },
    content,
  };
}
