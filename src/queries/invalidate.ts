import type { QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

export const USE_CURRENT_USER_QUERY_KEY = 'USE_CURRENT_USER';

/** Marks what matches as stale and reloads what is on screen; a reload under way is kept. */
export async function invalidate(...queryKey: QueryKey): Promise<void> {
  await queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
}

/** Apart from the other invalidators, which bring all queries along, because the first screen needs it. */
export async function invalidateCurrentUser(): Promise<void> {
  await invalidate(USE_CURRENT_USER_QUERY_KEY);
}
