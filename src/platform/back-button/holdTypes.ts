/** Until the returned function is called, the back button does nothing but run the action of the latest hold. */
export type HoldBackButton = (onPress?: () => void) => () => void;
