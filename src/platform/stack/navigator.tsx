export { createNativeStackNavigator as createPlatformStackNavigator } from '@react-navigation/native-stack';

/** Whether screens move in, and a picture is drawn before they have come to rest. */
export const DO_SCREENS_MOVE: boolean = true;
