import type { WithTranslation } from '@/i18n/types';
import { apiClient } from './apiClient';
import type { User, UserChanges } from './records/user';
import { sendOnce } from './sendOnce';
import { unwrap } from './unwrap';

interface UserEdit extends WithTranslation {
  changes: UserChanges;
  /** Whether the user's record already contains the changes. */
  isDone: (user: User) => boolean;
}

/**
 * Edits the signed-in user. If the answer is lost, reads the user's record to find out whether the changes were saved.
 */
export function editUserSurely({ changes, isDone, t }: UserEdit): Promise<{ data: User }> {
  const { profile, authentication } = apiClient.endpoints;
  return sendOnce({
    name: `edit of the user's ${Object.keys(changes).join()}`,
    send: async () => unwrap(await profile.editUser(changes), t),
    findResult: async () => {
      const answer = unwrap(await authentication.validateToken(), t);
      return isDone(answer.data) ? answer : undefined;
    },
  });
}
