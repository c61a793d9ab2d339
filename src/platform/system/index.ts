import { Platform } from 'react-native';
import type { OperatingSystem } from './types';

/** The one place that is asked which system runs. */
export const operatingSystem: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';
