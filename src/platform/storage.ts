import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv';

/** Synchronous key-value storage that persists across restarts. */
export interface KeyValueStorage {
  contains(key: string): boolean;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: string | number | boolean): void;
  delete(key: string): void;
}

export interface StorageOptions {
  /** The name of the store; by default the app's main one. */
  id?: string;
  encryptionKey?: string;
}

export type CreateStorage = (options: StorageOptions) => KeyValueStorage;

export type ExistsStorage = (id: string) => boolean;

/**
 * Deletes the store's files, from which values that were only removed could still be recovered. The store must not have
 * been opened since the app's start: the package uses each opened store whenever the app comes to the foreground, and
 * crashes if it has been deleted.
 */
export type DeleteStorage = (id: string) => void;

export const createStorage: CreateStorage = ({ id = 'velmaro', encryptionKey }) => {
  const storage = createMMKV({ id, encryptionKey: encryptionKey || undefined });
  return {
    contains: (key) => storage.contains(key),
    getString: (key) => storage.getString(key),
    getNumber: (key) => storage.getNumber(key),
    getBoolean: (key) => storage.getBoolean(key),
    set: (key, value) => storage.set(key, value),
    delete: (key) => void storage.remove(key),
  };
};

export const existsStorage: ExistsStorage = (id) => existsMMKV(id);
export const deleteStorage: DeleteStorage = (id) => void deleteMMKV(id);
