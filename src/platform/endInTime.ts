/** In milliseconds, until the whole answer is there. Files take their time over a weak network. Tests wait as long. */
const LONGEST_WAITS = { answer: 30_000, files: 180_000 };

/** Tells the caller what a lost connection tells, and that it took long. */
export class NoAnswerError extends TypeError {}

/**
 * Gives up a request that gets no answer, for which phones would wait for ever. It is told to stop, and the caller hears
 * what a lost connection says.
 */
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
