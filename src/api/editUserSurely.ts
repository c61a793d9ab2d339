import type { WithTranslation } from '@/i18n/types';
import { apiClient } from './apiClient';
import type { User, UserChanges } from './records/user';
import { sendOnce } from './sendOnce';
import { unwrap } from './unwrap';

interface UserEdit extends WithTranslation {
  changes: UserChanges;
  /** Whether the user has the changes already. */
  isDone: (user: User) => boolean;
}

/** Edits the signed-in user. When the answer is lost, the user's record tells whether the changes have arrived. */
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
