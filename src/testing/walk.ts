import { queryClient } from '@/queries/queryClient';
import { act, screen, waitFor } from '@testing-library/react-native';
import { createRandom } from '../../sandbox/random';
import { type Carry, endTransition, pressBackButton, swipeBack, tryPress, type preparePhone } from './phone';

type Deed = () => unknown;

/** A flow of several steps that a user may leave at any moment, such as publishing or paying. */
export interface Journey {
  /** Opens the flow again from any screen. Returns false once the app has shown the user that the flow is complete. */
  resume: () => Promise<boolean>;
  /** Takes the next step. At the end of a walk it is repeated without network failures until the flow is complete. */
  goOn: Deed;
  /** Other things that the user may do in between, by name. Each must do nothing where it does not apply. */
  deeds?: Record<string, Deed>;
  /** Ways to leave the flow beside back button, arrow and swipe. They are also tried while a request is pending. */
  waysOut?: Record<string, Deed>;
  /** Asserts what must hold after every step. */
  check?: Deed;
  /** Set this where the server accepts duplicates: a request that timed out then never arrives later. */
  isNeverLate?: boolean;
}

/** POST requests that only read. They are treated like GET requests. */
const READS = ['/api/v1/rides/estimate', '/api/v1/rides/search'];

const lost = () => new TypeError('Network request failed');
const answer = (status: number, body: object) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });

/** Seed of the random walk: the same steps on each run. `SEED=$RANDOM npx jest Walk` tries others. */
const SEED = Number(process.env.SEED ?? 1);
const LENGTH = 20;
const LONGEST_END = 20;

/**
 * Tests a flow by random steps. The walk leaves and reopens the flow, also while a request is pending, and lets each
 * request succeed, fail, time out or be refused. A failure prints the seed and all steps.
 */
export async function walk({ network }: Pick<ReturnType<typeof preparePhone>, 'network'>, journey: Journey) {
  const random = createRandom(SEED);
  const story: string[] = [];

  /** How many of the next reads fail. */
  let outage = 0;
  /** Requests that have timed out in the app and reach the server later. */
  const late: (() => Promise<unknown>)[] = [];
  const outcomes: Partial<Record<string, Carry>> = {
    'is answered': (send) => send(),
    'is answered too': (send) => send(),
    'loses its answer': async (send) => {
      await send();
      throw lost();
    },
    'loses its answer and the network': async (send) => {
      await send();
      outage = random.between(1, 6);
      throw lost();
    },
    'breaks the server afterwards': async (send) => {
      await send();
      return answer(502, {});
    },
    'never arrives': async () => {
      throw lost();
    },
    'is refused': async () => answer(422, { error: 'Pas maintenant.' }),
    ...(!journey.isNeverLate && {
      'arrives late': async (send) => {
        late.push(send);
        throw lost();
      },
    }),
  };

  /** Changes that the app has sent and whose outcome is not chosen yet. */
  const waiting: { name: string; resolve: (outcome: Carry) => void }[] = [];
  /** All requests without an answer, reads included. */
  let pendingCount = 0;
  let isNetworkGood = false;
  const carry: Carry = async (send, request) => {
    if (isNetworkGood) return send();
    if (request.method !== 'GET' && !READS.includes(request.path)) {
      const name = `${request.method} ${request.path.replace('/api/v1', '')}`;
      const outcome = await new Promise<Carry>((resolve) => waiting.push({ name, resolve }));
      return outcome(send, request);
    }
    if (outage === 0) return send();
    outage -= 1;
    throw lost();
  };
  network.carry = async (...request) => {
    pendingCount += 1;
    return carry(...request).finally(() => (pendingCount -= 1));
  };

  const waysOut: Record<string, Deed> = {
    Retour: () => tryPress('Retour'),
    'back button': pressBackButton,
    swipe: swipeBack,
    ...journey.waysOut,
  };
  const playOneOf = async (deeds: Record<string, Deed>) => {
    const name = random.from(Object.keys(deeds));
    story.push(name);
    await deeds[name]!();
    if (isNetworkGood || random.next() < 0.7) await endTransition();
  };
  const isIdle = () =>
    pendingCount === waiting.length && (pendingCount > 0 || queryClient.isFetching() === 0);
  /**
   * Lets the requests of the last step end: chooses an outcome for each change that the app has sent, and waits for the
   * reads.
   */
  const settle = async () => {
    for (;;) {
      await waitFor(() => expect(isIdle()).toBe(true));
      await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
      if (!isIdle()) continue;
      const [request] = waiting;
      if (!request) return;
      if (random.next() < 0.6) await playOneOf(waysOut);
      waiting.splice(waiting.indexOf(request), 1);
      const outcome = random.from(Object.keys(outcomes));
      story.push(`[${request.name} ${outcome}]`);
      await act(async () => request.resolve(outcomes[outcome]!));
    }
  };
  const playAndSettle = async (deeds: Record<string, Deed>) => {
    await playOneOf(deeds);
    await settle();
    await journey.check?.();
  };

  try {
    const { goOn, deeds } = journey;
    for (let length = 0; length < LENGTH && (await journey.resume()); length += 1) {
      await settle();
      await playAndSettle(
        random.next() < 0.25 ? waysOut : random.next() < 0.5 ? { goOn } : { goOn, ...deeds },
      );
      if (random.next() < 0.5) await act(async () => void (await late.shift()?.()));
    }

    story.push('At last the network is good');
    isNetworkGood = true;
    for (const send of late) await send();
    for (let length = 0; await journey.resume(); length += 1) {
      expect(length).toBeLessThan(LONGEST_END);
      await playAndSettle({ goOn });
    }
  } catch (error) {
    const texts = screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));
    const name = `SEED=${SEED}: ${story.join(', ')}`;
    throw new Error(`${name}\nOn the screen: ${texts.join(' | ')}`, { cause: error });
  }
}
