export const DEFAULT_LANGUAGE = 'fr';

export const SUPPORTED_LANGUAGES = ['fr'] as const;

export type Language = (typeof SUPPORTED_LANGUAGES)[number];
