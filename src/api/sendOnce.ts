import { isRefusal } from './getErrorFromResponse';
import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';

const STORAGE_KEY = 'unanswered-messages';

/**
 * What went out and was never answered, with what was there before its first try. It belongs to no screen, and outlives
 * the app: the server may have it all the same.
 */
const unanswered = new Map(readJson<[name: string, before: unknown][]>(STORAGE_KEY, []));
const keep = () => storage.set(STORAGE_KEY, JSON.stringify([...unanswered]));

/** The latest one under way by each name. */
const underWay = new Map<string, Promise<unknown>>();

type Message<Result, Before> = {
  /** Says what is made or done, with its ids and without its content, which may change between two tries. */
  name: string;
  /** Throws what `getErrorFromResponse` gives when the server refuses. */
  send: () => Promise<Result>;
  /** Looks on the server for what `send` would do now, content included. */
  findResult: (before: Before) => Promise<Result | undefined>;
} & ([Before] extends [undefined]
  ? { noteBefore?: undefined }
  : {
      /** Runs ahead of the first try. What it gives is kept as JSON, and handed to `findResult`. */
      noteBefore: () => Promise<Before>;
    });

/**
 * For what must happen a single time, whatever the network and the hand do. A refusal is a refusal. Where the answer is
 * lost, the server is asked for what was done, now and before it is told again, from whichever screen.
 *
 * Only what this message has done may count as its result. Of what exists once (a first offer, a booking), `findResult`
 * compares the content or the state. Of what can be there several times (a ride, a price proposal), `noteBefore` also
 * notes the ids that are there already, and `findResult` passes over them, and over what has been deleted, refused
 * or replaced since. Where no result is needed and it does not matter who was first, `makeSure` does.
 */
export async function sendOnce<Result, Before = undefined>({
  name,
  send,
  findResult,
  noteBefore,
}: Message<Result, Before>): Promise<Result> {
  const tell = async (): Promise<Result> => {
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
      // An earlier try that came through late may be what this one is refused for.
      if (!isFirstTry || !isRefusal(error)) {
        const result = await find().catch(() => Promise.reject(error));
        if (result !== undefined) return result;
      }
      if (isRefusal(error)) forget(name);
      throw error;
    }
  };

  const attempt = Promise.resolve(underWay.get(name)).then(tell, tell);
  underWay.set(name, attempt);
  const isLatest = () => underWay.get(name) === attempt;
  try {
    const result = await attempt;
    // Whoever waits for this one looks for its result first.
    if (isLatest()) forget(name);
    return result;
  } finally {
    if (isLatest()) underWay.delete(name);
  }
}

/** For whoever comes across the result of a message that was never answered; says whether it was one. */
export function settleUnanswered<Before>(name: string, hasArrived: (before: Before) => boolean): boolean {
  if (!unanswered.has(name) || underWay.has(name) || !hasArrived(unanswered.get(name) as Before))
    return false;
  forget(name);
  return true;
}

function forget(name: string): void {
  unanswered.delete(name);
  keep();
}
