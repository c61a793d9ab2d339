import { createStorage } from '@/platform/storage';
import type { KeyValueStorage } from '@/platform/storage/types';
import { ErrorMonitoring } from './errorMonitoring';
import { ENVIRONMENT_VARIABLES } from './settings';

const deviceStorage = createStorage({ encryptionKey: ENVIRONMENT_VARIABLES.mmkvEncryptionKey });

/** A device without room must not stop the work that wanted to remember something. */
function guarded<Arguments extends unknown[]>(write: (...values: Arguments) => void) {
  return (...values: Arguments) => {
    try {
      write(...values);
    } catch (error) {
      ErrorMonitoring.exception(error);
    }
  };
}

/** The app's one key-value store on the device. A write that fails is reported, and hurts nobody. */
export const storage: KeyValueStorage = {
  ...deviceStorage,
  set: guarded(deviceStorage.set),
  delete: guarded(deviceStorage.delete),
};
