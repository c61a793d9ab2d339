/** Until the returned function is called, the back button does nothing. */
export type HoldBackButton = () => () => void;
