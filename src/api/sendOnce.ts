import { isLastWord, isRefusal } from './getErrorFromResponse';
import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';

const STORAGE_KEY = 'unanswered-messages';

/**
 * The requests that were sent and not answered, by name, with the result of `noteBefore`. They are kept on the device,
 * because the server may have carried them out although the app was closed.
 */
const unanswered = new Map(readJson<[name: string, before: unknown][]>(STORAGE_KEY, []));
const keep = () => storage.set(STORAGE_KEY, JSON.stringify([...unanswered]));

/** The latest running request of each name. */
const underWay = new Map<string, Promise<unknown>>();

type Message<Result, Before> = {
  /**
   * Names the request by the ids of what it creates or changes. Leave out the content, which may change between two
   * tries.
   */
  name: string;
  /** Throws the error of `getErrorFromResponse` when the server refuses. */
  send: () => Promise<Result>;
  /** Searches the server for the result that `send` would have now, with the same content. */
  findResult: (before: Before) => Promise<Result | undefined>;
} & ([Before] extends [undefined]
  ? { noteBefore?: undefined }
  : {
      /** Runs before the first try. Its result is stored as JSON and passed to `findResult`. */
      noteBefore: () => Promise<Before>;
    });

/**
 * Sends a request that must take effect only once, however often the user presses or the network fails. After a lost
 * answer, the app looks for the result on the server, both at once and before the next try from any screen. A refusal
 * is thrown as it is.
 *
 * `findResult` must find only the result of this request. If the thing can exist only once (a first offer, a booking),
 * compare its content or state. If there can be several (rides, price proposals), let `noteBefore` return the ids that
 * exist already, and skip these as well as what has been deleted, refused or replaced since. Use `makeSure` if no
 * result is needed and it does not matter who made the change.
 */
export async function sendOnce<Result, Before = undefined>({
  name,
  send,
  findResult,
  noteBefore,
}: Message<Result, Before>): Promise<Result> {
  const sendOrFind = async (): Promise<Result> => {
    const isFirstTry = !unanswered.has(name);
    if (isFirstTry) {
      unanswered.set(name, await noteBefore?.());
      keep();
    }
    const find = () => findResult(unanswered.get(name) as Before);
    const earlierResult = isFirstTry ? undefined : await find();
    if (earlierResult !== undefined) return earlierResult;

    try {
      return await send();
    } catch (error) {
      // The server may refuse this try because an earlier one arrived late: look for its result.
      if (!isFirstTry || !isRefusal(error)) {
        const result = await find().catch(() => Promise.reject(error));
        if (result !== undefined) return result;
      }
      // A 429 says nothing about an earlier try, which may still arrive.
      if (isFirstTry ? isRefusal(error) : isLastWord(error)) forget(name);
      throw error;
    }
  };

  const attempt = Promise.resolve(underWay.get(name)).then(sendOrFind, sendOrFind);
  underWay.set(name, attempt);
  const isLatest = () => underWay.get(name) === attempt;
  try {
    const result = await attempt;
    // If another request of this name waits, keep the entry: that request then looks for this result first.
    if (isLatest()) forget(name);
    return result;
  } finally {
    if (isLatest()) underWay.delete(name);
  }
}

function forget(name: string): void {
  unanswered.delete(name);
  keep();
}
