import { apiClient } from '@/api/apiClient';
import type { RefusedRequestError } from '@/api/getErrorFromResponse';
import type { Ubo } from '@/api/records/company';
import type { ApiResponse } from '@/api/transport/types';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { log } from '@/core/log';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import type { Translate } from '@/i18n/types';
import { queryUbos } from '@/queries/useUbos';
import { ASSOCIATE_KEYS, type AssociateValues, isNobody, transformAssociateValuesToUbo } from './associates';

interface OwnersSync {
  companyId: number;
  /** Those whom the server knows. */
  currentUbos: Ubo[];
  /** The blocks of the form, empty ones included. */
  associates: AssociateValues[];
  /** Told for each block that the server has come to know, so that it is not added again. */
  onAdded: (index: number, ubo: Ubo) => void;
  t: Translate;
}

/** Makes the server's list of owners that of the form. Resolves with the declaration to which they belong, if any. */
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
      return added;
    },
  );

  log('syncUbos', 'Deleting ubos...');
  // One who was added by an earlier try may be among those whom the server knows.
  const keptIds = [...blocks.map(({ associate }) => associate.id), ...addedUbos.map(({ id }) => id)];
  await runAll(
    currentUbos.filter(({ id }) => !keptIds.includes(id)),
    async ({ id }) => read(await deleteUbo({ companyId, uboId: id }), t),
  );

  log('syncUbos', 'Editing ubos...');
  await runAll(
    blocks.filter(({ associate, ubo }) =>
      isEdited(
        ubo,
        currentUbos.find(({ id }) => id === associate.id),
      ),
    ),
    async ({ index, associate, ubo }) =>
      read(await editUbo({ companyId, uboId: associate.id as number, ubo }), t, index),
  );

  log('syncUbos', 'Ubos synced successfully.');
  return (addedUbos[0] ?? currentUbos[0])?.ubo_declaration.id;
}

function isEdited(ubo: object, current: Ubo | undefined): boolean {
  if (!current) return false;
  const known = Object.fromEntries(Object.keys(ubo).map((key) => [key, current[key as keyof Ubo]]));
  return !isDeepEqual(ubo, known);
}

/** All at once. A failure shows when the last has ended: none may still change something behind the next try. */
async function runAll<Item, Result>(items: Item[], run: (item: Item) => Promise<Result>): Promise<Result[]> {
  const outcomes = await Promise.allSettled(items.map(run));
  return outcomes.map((outcome) => {
    if (outcome.status === 'rejected') throw outcome.reason;
    return outcome.value;
  });
}

/** What the server refuses in a block shows under the block's fields. */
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
