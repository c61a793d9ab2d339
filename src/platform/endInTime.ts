/** Timeouts in milliseconds. Not shortened by `waitingTime`, since a busy machine is slow to answer in tests too. */
const LONGEST_WAITS = { answer: 30_000, files: 180_000 };

/**
 * Timers do not run in the background. When the app returns, an overdue timer fires first, and an answer that came in
 * the background arrives only after it. So a timeout that fires this late waits for `TIME_AFTER_RETURN` more.
 */
const LATENESS = 1000;
const TIME_AFTER_RETURN = 5000;

/** Thrown if the server cannot be reached, or if its answer cannot be read. */
export class NoAnswerError extends Error {}

export class TimeoutError extends NoAnswerError {}

/** Aborts a request after a timeout, which `fetch` itself lacks on phones, and rejects with a `TimeoutError`. */
export async function endInTime<Answer>(
  send: (signal: AbortSignal) => Promise<Answer>,
  waitFor: keyof typeof LONGEST_WAITS = 'answer',
): Promise<Answer> {
  const request = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    const endAfter = (time: number) => {
      const due = Date.now() + time;
      timer = setTimeout(() => {
        if (Date.now() > due + LATENESS) return endAfter(TIME_AFTER_RETURN);
        reject(new TimeoutError('No answer has come in time.'));
        request.abort();
      }, time);
    };
    endAfter(LONGEST_WAITS[waitFor]);
  });

  try {
    return await Promise.race([send(request.signal), end]);
  } finally {
    clearTimeout(timer);
  }
}
