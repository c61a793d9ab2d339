import type { Store } from '../store/store';
import { seedPeople } from './people';

/** Fills an empty store; later subjects refer to earlier ones by their ids. */
export function seed(store: Store): void {
  seedPeople(store);
}
