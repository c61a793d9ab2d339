import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { operatingSystem } from '../system';

/** For every stack: the app draws its headers itself, and screens come as the system's own do. */
export const STACK_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
};
