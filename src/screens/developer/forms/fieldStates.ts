export const FIELD_STATES = ['empty', 'filled', 'error', 'disabled'] as const;

/** In which all fields of the gallery can be seen. */
export type FieldState = (typeof FIELD_STATES)[number];
