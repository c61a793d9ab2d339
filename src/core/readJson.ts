import { ErrorMonitoring } from './errorMonitoring';
import { storage } from './storage';

/** Reads JSON from the device's storage. Returns `empty` if there is none or if it cannot be parsed. */
export function readJson<Value>(key: string, empty: Value): Value {
  try {
    return (JSON.parse(storage.getString(key) || 'null') as Value | null) ?? empty;
  } catch (error) {
    ErrorMonitoring.exception(error);
    return empty;
  }
}
