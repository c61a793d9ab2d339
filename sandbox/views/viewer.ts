import type { Store } from '../store/store';

/** Who looks at a record, and under which address this server is known to that person. */
export interface Viewer {
  store: Store;
  /** 0 stands for somebody without session. */
  user: { id: number };
  address: string;
}

/** Pictures and files go out as full addresses. */
export function viewFile({ address }: Viewer, path: string | null): string | null {
  return path && address + path;
}
