/** Synchronous key-value storage whose values survive restarts. */
export interface KeyValueStorage {
  contains(key: string): boolean;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: string | number | boolean): void;
  delete(key: string): void;
}

export interface StorageOptions {
  /** The app's own store, unless another one is named. */
  id?: string;
  encryptionKey?: string;
}

export type CreateStorage = (options: StorageOptions) => KeyValueStorage;

/** Deletes its files as well, in which a deleted value could still be read. */
export type DeleteStorage = (id: string) => void;
