export const FIELD_STATES = ['empty', 'filled', 'error', 'disabled'] as const;

/** The states in which the catalogue can show all form fields. */
export type FieldState = (typeof FIELD_STATES)[number];
