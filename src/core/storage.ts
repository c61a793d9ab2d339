import { createStorage } from '@/platform/storage';
import { ENVIRONMENT_VARIABLES } from './settings';

/** The app's one key-value store on the device. */
export const storage = createStorage({ encryptionKey: ENVIRONMENT_VARIABLES.mmkvEncryptionKey });
