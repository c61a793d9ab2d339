import type { Store } from '../store/store';

/** The user for whom a record is written, and the sandbox's address as this user's device knows it. */
export interface Viewer {
  store: Store;
  /** The id is 0 for requests without a session. */
  user: { id: number };
  address: string;
}

/** Turns the path of a stored file into a full URL. */
export function viewFile({ address }: Viewer, path: string | null): string | null {
  return path && address + path;
}
