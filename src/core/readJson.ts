import { ErrorMonitoring } from './errorMonitoring';
import { storage } from './storage';

/** What the device keeps under the key as JSON, or else the empty value: a text that cannot be read stops nobody. */
export function readJson<Value>(key: string, empty: Value): Value {
  try {
    return (JSON.parse(storage.getString(key) || 'null') as Value | null) ?? empty;
  } catch (error) {
    ErrorMonitoring.exception(error);
    return empty;
  }
}
