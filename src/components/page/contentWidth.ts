/** Forms and lists stay readable on tablets and in wide windows. */
export const CONTENT_WIDTH = { width: '100%', maxWidth: 680, marginHorizontal: 'auto' } as const;
