import { RefusedRequestError } from '@/api/RefusedRequestError';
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
  ['an answer that was lost', [{ takes: true, error: lost }], 'send ask'],
  ['a server that broke after it', [{ takes: true, error: broken }], 'send ask'],
  ['a message that was lost', [{ takes: false, error: lost }, { takes: true }], 'send ask send'],
  ['a refusal', [{ takes: false, error: refused }, { takes: true }], 'send ask send'],
])('after %s the second try says the truth and sends no more than it must', async (name, answers, calls) => {
  const server = createServer(...answers);
  await expect(sendOnce({ name, ...server })).rejects.toBe(answers[0]?.error);
  await sendOnce({ name, ...server });
  expect(server.calls.join(' ')).toBe(calls);
});

test('what somebody else has confirmed meanwhile is confirmed', async () => {
  const server = createServer({ takes: true, error: refused });
  await sendOnce({ name: 'both', ...server });
});

test('while the server cannot be asked, nothing is sent again', async () => {
  const server = createServer({ takes: true, error: lost });
  await expect(sendOnce({ name: 'offline', ...server })).rejects.toBe(lost);
  const hasArrived = async () => {
    throw lost;
  };
  await expect(sendOnce({ name: 'offline', ...server, hasArrived })).rejects.toBe(lost);
  expect(server.calls).toEqual(['send']);
});
