import type { CreateStorage, DeleteStorage, ExistsStorage } from './storage';

/** The storage is not encrypted: browsers run the app for development and tests only. */
export const createStorage: CreateStorage = () => {
  const { localStorage } = window;
  const getString = (key: string) => localStorage.getItem(key) ?? undefined;

  return {
    contains: (key) => localStorage.getItem(key) !== null,
    getString,
    getNumber: (key) => {
      const number = Number.parseFloat(getString(key) ?? '');
      return Number.isNaN(number) ? undefined : number;
    },
    getBoolean: (key) => {
      const text = getString(key);
      return text === undefined ? undefined : text === 'true';
    },
    set: (key, value) => localStorage.setItem(key, String(value)),
    delete: (key) => localStorage.removeItem(key),
  };
};

/** In browsers, `localStorage` is the only store. */
export const existsStorage: ExistsStorage = () => false;
export const deleteStorage: DeleteStorage = () => {};
