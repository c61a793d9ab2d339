export const TEXT_FIELD_ICON_DEFAULT_DIMENSIONS = 22;
export const TEXT_FIELD_HORIZONTAL_PADDING = 'sToM';
export const TEXT_FIELD_VERTICAL_PADDING = 'sToStoM';

/** The least height of a touch target, in points. */
export const TEXT_FIELD_MIN_HEIGHT = 44;

export const DISABLED_FIELDS_OPACITY = 0.4;
