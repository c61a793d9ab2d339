import { endInTime, TimeoutError } from './endInTime';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** Timers do not run in the background, where the clock goes on. */
const leaveAppFor = (time: number) => jest.setSystemTime(Date.now() + time);

test('an answer that arrives while the app is in the background counts after a long absence', async () => {
  let answer: (text: string) => void;
  const result = endInTime(() => new Promise<string>((resolve) => (answer = resolve)));
  jest.advanceTimersByTime(29_000);
  leaveAppFor(600_000);
  jest.advanceTimersByTime(1000);
  answer!('here');
  await expect(result).resolves.toBe('here');
});

test('without an answer, the request ends after 30 seconds, or 5 seconds after a late return to the app', async () => {
  const send = jest.fn<Promise<void>, [AbortSignal]>(() => new Promise(() => {}));
  const first = endInTime(send);
  jest.advanceTimersByTime(30_000);
  await expect(first).rejects.toThrow(TimeoutError);

  const fail = jest.fn();
  const second = endInTime(send).catch(fail);
  leaveAppFor(600_000);
  jest.advanceTimersByTime(30_000);
  await Promise.resolve();
  expect(fail).not.toHaveBeenCalled();
  jest.advanceTimersByTime(5000);
  await second;
  expect(fail).toHaveBeenCalledWith(expect.any(TimeoutError));
  expect(send.mock.calls[1]![0].aborted).toBe(true);
});
