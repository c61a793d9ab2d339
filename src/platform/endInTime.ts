/** Timeouts in milliseconds. Not shortened by `waitingTime`, since a busy machine is slow to answer in tests too. */
const LONGEST_WAITS = { answer: 30_000, files: 180_000 };

/** Thrown after a timeout. A `TypeError` like that of `fetch` for a lost connection, which callers handle alike. */
export class NoAnswerError extends TypeError {}

/** Aborts a request after a timeout, which `fetch` itself lacks on phones, and rejects with a `NoAnswerError`. */
export async function endInTime<Answer>(
  send: (signal: AbortSignal) => Promise<Answer>,
  waitFor: keyof typeof LONGEST_WAITS = 'answer',
): Promise<Answer> {
  const request = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new NoAnswerError('No answer has come in time.'));
      request.abort();
    }, LONGEST_WAITS[waitFor]);
  });

  try {
    return await Promise.race([send(request.signal), end]);
  } finally {
    clearTimeout(timer);
  }
}
