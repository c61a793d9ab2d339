import {
  createStorage,
  deleteStorage,
  existsStorage,
  type KeyValueStorage,
  type StorageOptions,
} from '@/platform/storage';
import { ErrorMonitoring } from './errorMonitoring';
import { ENVIRONMENT_VARIABLES } from './settings';

/** Reports errors instead of throwing them, so that a full device does not break the caller. */
const guard =
  <Arguments extends unknown[]>(write: (...values: Arguments) => void) =>
  (...values: Arguments) => {
    try {
      write(...values);
    } catch (error) {
      ErrorMonitoring.exception(error);
    }
  };

function openStorage(options: StorageOptions): KeyValueStorage {
  const deviceStorage = createStorage(options);
  return { ...deviceStorage, set: guard(deviceStorage.set), delete: guard(deviceStorage.delete) };
}

/** The app's encrypted key-value store on the device. */
export const storage = openStorage({ encryptionKey: ENVIRONMENT_VARIABLES.mmkvEncryptionKey });

/** The storage library's default store, where the first versions of the app kept their state unencrypted. */
const FORMER_STORAGE = 'mmkv.default';

export const getFormerString = (key: string) =>
  existsStorage(FORMER_STORAGE) ? createStorage({ id: FORMER_STORAGE }).getString(key) : undefined;

/** Do not call this after `getFormerString`, which opens the store: see `DeleteStorage`. */
export const deleteFormerStorage = guard(() => deleteStorage(FORMER_STORAGE));
