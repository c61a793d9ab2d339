import { RefusedRequestError } from '@/api/getErrorFromResponse';
import { sendOnce } from './sendOnce';

const lost = new TypeError('Failed to fetch');
const broken = new RefusedRequestError('502', 502);
const refused = new RefusedRequestError('Le code de confirmation est incorrect.', 422);

/** A server that takes the message, or not, before it answers, or not. */
function createServer(...answers: { takes: boolean; error?: Error }[]) {
  const calls: string[] = [];
  let hasIt = false;
  return {
    calls,
    send: async () => {
      const { takes, error } = answers.shift()!;
      calls.push('send');
      hasIt ||= takes;
      if (error) throw error;
    },
    hasArrived: async () => {
      calls.push('ask');
      return hasIt;
    },
  };
}

test.each([
  ['an answer that was lost', lost],
  ['a server that broke after it', broken],
  ['a refusal, because somebody else was faster', refused],
])('%s is no failure when the server has the message', async (name, error) => {
  const server = createServer({ takes: true, error });
  await sendOnce({ name, ...server });
  expect(server.calls.join(' ')).toBe('send ask');
});

test.each([
  ['a message that was lost', lost, 'send ask ask send'],
  ['a refusal', refused, 'send ask send'],
])('after %s the next try sends no more than it must', async (name, error, calls) => {
  const server = createServer({ takes: false, error }, { takes: true });
  await expect(sendOnce({ name, ...server })).rejects.toBe(error);
  await sendOnce({ name, ...server });
  expect(server.calls.join(' ')).toBe(calls);
});

test('while the server cannot be asked, nothing is sent again', async () => {
  const server = createServer({ takes: true, error: lost });
  const offline = async () => {
    throw lost;
  };
  const send = () => sendOnce({ name: 'offline', ...server, hasArrived: offline });
  await expect(send()).rejects.toBe(lost);
  await expect(send()).rejects.toBe(lost);
  expect(server.calls).toEqual(['send']);
});
