export { createNativeStackNavigator as createPlatformStackNavigator } from '@react-navigation/native-stack';
