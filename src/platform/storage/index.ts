import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import type { CreateStorage, DeleteStorage } from './types';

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

export const deleteStorage: DeleteStorage = (id) => void deleteMMKV(id);
