/** Limits the width of forms and lists, which would be hard to read across a tablet or a wide window. */
export const CONTENT_WIDTH = { width: '100%', maxWidth: 680, marginHorizontal: 'auto' } as const;
