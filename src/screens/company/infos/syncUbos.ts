import { apiClient } from '@/api/apiClient';
import type { RefusedRequestError } from '@/api/getErrorFromResponse';
import type { Ubo } from '@/api/records/company';
import type { ApiResponse } from '@/api/transport/types';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import { sendOnce } from '@/api/sendOnce';
import { log } from '@/core/log';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import type { Translate } from '@/i18n/types';
import { changeEntries, without, withReplaced } from '@/queries/editors/editCache';
import { queryUbos, USE_UBOS_QUERY_KEY } from '@/queries/useUbos';
import { ASSOCIATE_KEYS, type AssociateValues, isNobody, transformAssociateValuesToUbo } from './associates';

interface OwnersSync {
  companyId: number;
  /** The owners on the server, as the form has shown them. */
  currentUbos: Ubo[];
  /** The form's list, empty blocks included. */
  associates: AssociateValues[];
  /** Called for each owner that was added, with the index of its block, so that the next save does not add it again. */
  onAdded: (index: number, ubo: Ubo) => void;
  t: Translate;
}

/**
 * Adds, deletes and edits owners on the server until they match the form. Resolves with the id of their declaration.
 */
export async function syncUbos({
  companyId,
  currentUbos,
  associates,
  onAdded,
  t,
}: OwnersSync): Promise<number | undefined> {
  const { addUbo, deleteUbo, editUbo } = apiClient.endpoints.profile;
  const blocks = associates
    .map((associate, index) => ({ index, associate, ubo: transformAssociateValuesToUbo(associate) }))
    .filter(({ associate }) => !isNobody(associate));

  log('syncUbos', 'Adding ubos...');
  const addedUbos = await runAll(
    blocks.filter(({ associate }) => associate.id === undefined),
    async ({ index, ubo }) => {
      const added = await sendOnce({
        name: `owner ${index} of company ${companyId}`,
        noteBefore: async () => Math.max(0, ...currentUbos.map(({ id }) => id)),
        send: async () => read(await addUbo({ companyId, ubo }), t, index),
        findResult: async (latestId) =>
          (await queryUbos({ companyId, t })).find((known) => known.id > latestId && !isEdited(ubo, known)),
      });
      onAdded(index, added);
      await changeCachedUbos(companyId, (ubos) => [...without(ubos, added.id), added]);
      return added;
    },
  );

  log('syncUbos', 'Deleting ubos...');
  // `currentUbos` may include owners whom an earlier save has added: do not delete them.
  const keptIds = [...blocks.map(({ associate }) => associate.id), ...addedUbos.map(({ id }) => id)];
  await runAll(
    currentUbos.filter(({ id }) => !keptIds.includes(id)),
    async ({ id }) => {
      await makeSure({
        send: async () => read(await deleteUbo({ companyId, uboId: id }), t),
        isDone: async () => !(await queryUbos({ companyId, t })).some((known) => known.id === id),
      });
      await changeCachedUbos(companyId, (ubos) => without(ubos, id));
    },
  );

  log('syncUbos', 'Editing ubos...');
  await runAll(
    blocks.filter(({ associate, ubo }) =>
      isEdited(
        ubo,
        currentUbos.find(({ id }) => id === associate.id),
      ),
    ),
    async ({ index, associate, ubo }) => {
      const edited = read(await editUbo({ companyId, uboId: associate.id as number, ubo }), t, index);
      await changeCachedUbos(companyId, (ubos) => withReplaced(ubos, edited));
    },
  );

  log('syncUbos', 'Ubos synced successfully.');
  return (addedUbos[0] ?? currentUbos[0])?.ubo_declaration.id;
}

/** The next save compares the form with the cached owners, even if their refetch has failed: keep them up to date. */
const changeCachedUbos = (companyId: number, change: (ubos: Ubo[]) => Ubo[]) =>
  changeEntries([USE_UBOS_QUERY_KEY, { companyId }], change);

function isEdited(ubo: object, current: Ubo | undefined): boolean {
  if (!current) return false;
  const known = Object.fromEntries(Object.keys(ubo).map((key) => [key, current[key as keyof Ubo]]));
  return !isDeepEqual(ubo, known);
}

/**
 * Runs all in parallel, and throws only when the last has ended: a request that is still running could undo the next
 * save.
 */
async function runAll<Item, Result>(items: Item[], run: (item: Item) => Promise<Result>): Promise<Result[]> {
  const outcomes = await Promise.allSettled(items.map(run));
  return outcomes.map((outcome) => {
    if (outcome.status === 'rejected') throw outcome.reason;
    return outcome.value;
  });
}

/** Shows the server's field errors under the fields of the owner's block. */
function read<Data>(response: ApiResponse<Data>, t: Translate, index?: number): Data {
  return unwrap(response, t, index === undefined ? undefined : toBlockKeys(index));
}

function toBlockKeys(index: number): (refusal: RefusedRequestError) => RefusedRequestError {
  const keys = Object.entries(ASSOCIATE_KEYS).map(([field, key]) => [
    key,
    `ubo.associates.${index}.${field}`,
  ]);
  return getApiErrorsKeysToStepKeysTransformer(Object.fromEntries(keys));
}
