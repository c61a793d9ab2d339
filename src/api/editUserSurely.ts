import type { WithTranslation } from '@/i18n/types';
import { apiClient } from './apiClient';
import type { RefusedRequestError } from './getErrorFromResponse';
import type { User, UserChanges } from './records/user';
import { sendOnce } from './sendOnce';
import { unwrap } from './unwrap';

interface UserEdit extends WithTranslation {
  changes: UserChanges;
  /** Maps the server's field names to those of a form, see `unwrap`. */
  read?: (refusal: RefusedRequestError) => Error;
}

/**
 * Edits the signed-in user. If the answer is lost, reads the user's record to find out whether the changes were saved.
 */
export function editUserSurely({ changes, read, t }: UserEdit): Promise<{ data: User }> {
  const { profile, authentication } = apiClient.endpoints;
  return sendOnce({
    name: `edit of the user's ${Object.keys(changes).join()}`,
    send: async () => {
      const answer = unwrap(await profile.editUser(changes), t, read);
      // The cast is for answers of a server in trouble, which may succeed without a user.
      if (!(answer as Partial<typeof answer> | null)?.data?.id) throw new Error('The answer has no user.');
      return answer;
    },
    findResult: async () => {
      const answer = unwrap(await authentication.validateToken(), t);
      return hasAll(changes, answer.data) ? answer : undefined;
    },
  });
}

/** Whether the user has the changed values. Changes that the record does not show, such as a consent, are left out. */
function hasAll(changes: UserChanges, user: User): boolean {
  const known = new Map<string, unknown>(Object.entries(user));
  return Object.entries(changes).every(
    ([name, value]) =>
      value === undefined || !known.has(name) || toComparable(value) === toComparable(known.get(name)),
  );
}

/** Ignores spaces and capitals, which the server may change in names and account numbers. */
const toComparable = (value: unknown) =>
  String(value ?? '')
    .replace(/\s/g, '')
    .toLowerCase();
