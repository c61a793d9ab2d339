export { createNativeStackNavigator as createPlatformStackNavigator } from '@react-navigation/native-stack';

/** Whether new screens move in with a transition, during which they already render. */
export const DO_SCREENS_MOVE: boolean = true;
