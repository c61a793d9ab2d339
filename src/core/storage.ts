import { createStorage, deleteStorage, type KeyValueStorage, type StorageOptions } from '@/platform/storage';
import { ErrorMonitoring } from './errorMonitoring';
import { ENVIRONMENT_VARIABLES } from './settings';

/** A write that fails is reported, and hurts nobody: a device without room must not stop the work that remembers. */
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

/** The app's one key-value store on the device. */
export const storage = openStorage({ encryptionKey: ENVIRONMENT_VARIABLES.mmkvEncryptionKey });

/** The storage library's own store, in which the oldest versions of the app kept what they knew, in the clear. */
const FORMER_STORAGE = 'mmkv.default';

export const openFormerStorage = () => openStorage({ id: FORMER_STORAGE });
export const deleteFormerStorage = guard(() => deleteStorage(FORMER_STORAGE));
