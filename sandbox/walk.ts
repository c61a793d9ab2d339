import { queryClient } from '@/queries/queryClient';
import { act, screen, waitFor } from '@testing-library/react-native';
import { type Carry, endTransition, press, pressBackButton, swipeBack, type preparePhone } from './phone';

type Deed = () => unknown;

/** Something that is made or done in several steps, and that may be left at any moment. */
export interface Journey {
  /** Brings the user back to it, from wherever they are. Answers false once they have been told that it is done. */
  resume: () => Promise<boolean>;
  /** Leads on. At the end it is repeated over a good network, until the journey is done. */
  goOn: Deed;
  /** What else may happen on the way, by name. A deed that finds nothing to do does nothing. */
  deeds?: Record<string, Deed>;
  /** Ways out of it, beside those that every journey has. They are also tried while something is being sent. */
  waysOut?: Record<string, Deed>;
  /** Tries what has to hold after every deed. */
  check?: Deed;
  /** For what the server takes as often as it comes: a request that was given up does not arrive afterwards. */
  isNeverLate?: boolean;
}

/** What is sent only to be answered. */
const QUESTIONS = ['/api/v1/rides/estimate', '/api/v1/rides/search'];

const lost = () => new TypeError('Network request failed');
const answer = (status: number, body: object) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });

/** The same story each time; `SEED=$RANDOM npx jest Walk` plays another, and a failure names its seed. */
const SEED = Number(process.env.SEED ?? 1);
const LENGTH = 20;
const LONGEST_END = 20;

/**
 * Plays a journey at random: its deeds, the ways back in between and while something is being sent, and for all that is
 * sent an answer that comes, is lost, comes too late or is a refusal. A failure names the seed and tells the story.
 */
export async function walk({ network }: Pick<ReturnType<typeof preparePhone>, 'network'>, journey: Journey) {
  const random = createRandom(SEED);
  const among = <Item>(items: Item[]) => items[Math.floor(random() * items.length)] as Item;
  const story: string[] = [];

  /** How many questions stay without an answer. */
  let outage = 0;
  /** What the server is going to hear although the app has given up. */
  const late: (() => Promise<unknown>)[] = [];
  const fates: Partial<Record<string, Carry>> = {
    'is answered': (send) => send(),
    'is answered too': (send) => send(),
    'loses its answer': async (send) => {
      await send();
      throw lost();
    },
    'loses its answer and the network': async (send) => {
      await send();
      outage = 1 + Math.floor(random() * 6);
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

  const waiting: { name: string; meet: (fate: Carry) => void }[] = [];
  let underWay = 0;
  let isGood = false;
  const carry: Carry = async (send, request) => {
    if (isGood) return send();
    if (request.method !== 'GET' && !QUESTIONS.includes(request.path)) {
      const name = `${request.method} ${request.path.replace('/api/v1', '')}`;
      const fate = await new Promise<Carry>((meet) => waiting.push({ name, meet }));
      return fate(send, request);
    }
    if (outage === 0) return send();
    outage -= 1;
    throw lost();
  };
  network.carry = async (...request) => {
    underWay += 1;
    return carry(...request).finally(() => (underWay -= 1));
  };

  const waysOut: Record<string, Deed> = {
    Retour: () => press('Retour'),
    'back button': pressBackButton,
    swipe: swipeBack,
    ...journey.waysOut,
  };
  const playOneOf = async (deeds: Record<string, Deed>) => {
    const name = among(Object.keys(deeds));
    story.push(name);
    await deeds[name]!();
    await endTransition();
  };
  const isStill = () => underWay === waiting.length && (underWay > 0 || queryClient.isFetching() === 0);
  /** Until nothing moves any more; what is being sent meets its fate on the way. */
  const settle = async () => {
    for (;;) {
      await waitFor(() => expect(isStill()).toBe(true), { timeout: 20_000 });
      await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
      if (!isStill()) continue;
      const [request] = waiting;
      if (!request) return;
      if (random() < 0.6) await playOneOf(waysOut);
      waiting.splice(waiting.indexOf(request), 1);
      const fate = among(Object.keys(fates));
      story.push(`[${request.name} ${fate}]`);
      await act(async () => request.meet(fates[fate]!));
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
      await playAndSettle(random() < 0.25 ? waysOut : random() < 0.5 ? { goOn } : { goOn, ...deeds });
      if (random() < 0.5) await act(async () => void (await late.shift()?.()));
    }

    story.push('At last the network is good');
    isGood = true;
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

/** The same numbers from 0 to 1 for the same seed. */
function createRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    return state / 2_147_483_648;
  };
}
