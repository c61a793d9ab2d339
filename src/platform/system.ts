import { Platform } from 'react-native';

export type OperatingSystem = 'android' | 'ios';

/** Use this instead of `Platform.OS`, so that browsers can show either system's layout. */
export const operatingSystem: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';
