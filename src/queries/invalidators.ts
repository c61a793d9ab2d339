import type { QueryKey } from '@tanstack/react-query';
import { USE_CURRENT_USER_QUERY_KEY } from './currentUserKey';
import { queryClient } from './queryClient';

/** Marks what matches as stale and reloads what is on screen; a reload under way is kept. */
async function invalidate(queryKey: QueryKey): Promise<void> {
  await queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
}

export async function invalidateCurrentUser(): Promise<void> {
  await invalidate([USE_CURRENT_USER_QUERY_KEY]);
}

/** By entity: what to call once a record has changed on the server. */
export const QUERIES_INVALIDATORS = {
  currentUser: { invalidateCurrentUser },
};
