/** The handler answers true when it has dealt with the press; returns what ends the listening. */
export type AddBackButtonListener = (handler: () => boolean) => () => void;
