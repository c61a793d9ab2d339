import { Platform } from 'react-native';

export type OperatingSystem = 'android' | 'ios';

/** The one place that is asked which system runs. */
export const operatingSystem: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';
