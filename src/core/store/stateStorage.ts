import { log } from '../log';
import { deleteFormerStorage, getFormerString, storage } from '../storage';

/** The key under which earlier versions of the app stored their state. */
const REDUX_STATE_KEY = 'redux-state';

/** The storage interface of the store's `persist` middleware. */
export const stateStorage = {
  getItem: (key: string): string | null => takeReduxState(key) ?? (storage.getString(key) || null),
  setItem: (key: string, value: string) => storage.set(key, value),
  removeItem: (key: string) => storage.delete(key),
};

/** Moves the state of an earlier version to the current key. State that cannot be parsed is deleted. */
function takeReduxState(key: string): string | null {
  const isFirstStart = !storage.contains(key) && !storage.contains(REDUX_STATE_KEY);
  if (!isFirstStart) deleteFormerStorage();
  const text = isFirstStart ? getFormerString(REDUX_STATE_KEY) : storage.getString(REDUX_STATE_KEY);
  const migrated = text ? migrate(text) : null;
  if (migrated) storage.set(key, migrated);

  // On a full device the write fails: keep the old record until the next start.
  if (!migrated || storage.getString(key) === migrated) {
    if (text) log('applicationStore', 'Deleting redux state.');
    storage.delete(REDUX_STATE_KEY);
  }
  return migrated;
}

function migrate(text: string): string | null {
  log('applicationStore', 'Found redux state in storage. Using it to hydrate store.');
  const reduxState = parse(text);
  if (!reduxState) return null;
  log('applicationStore', 'Creating new state from redux state...');
  const { authentication, publishRide, locations } = reduxState;
  return JSON.stringify({ state: { ...authentication, ...publishRide, ...locations } });
}

function parse(text: string): Record<string, object | undefined> | null {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' ? (value as Record<string, object | undefined> | null) : null;
  } catch (error) {
    log('applicationStore', 'The redux state cannot be read.', error);
    return null;
  }
}
