import type { SignedIn } from '../access/sessions';
import { requireOffer, requirePerson, requireRide, type Who } from '../access/who';
import type { MarketEvent } from '../events';
import { type Answer, type Exchange, type HttpRoute, jsonAnswer } from '../http/exchange';
import type { Marketplace } from '../marketplace';
import { endPickupWindows } from '../rules/rides';
import type { OfferRecord, RideRecord } from '../store/records';
import type { Viewer } from '../views/viewer';

/** What an operation works with. */
export interface Call extends Exchange, Pick<Marketplace, 'store' | 'print' | 'later'> {
  /** Events leave once the operation is through. */
  send(events: MarketEvent[]): void;
}

export interface PersonCall extends Call, SignedIn {
  viewer: Viewer;
}

export interface RideCall extends PersonCall {
  ride: RideRecord;
  /** The offer of the path, itself or by its conversation; without either the booked one. */
  readonly offer: OfferRecord;
}

interface CallOf extends Record<Who, Call> {
  V: Call;
  N: PersonCall;
  U: PersonCall;
  O: RideCall;
  K: RideCall;
  P: RideCall;
  B: RideCall;
}

interface Options {
  /** Banned people may read, which includes what changes nothing although it is no GET. */
  evenBanned?: boolean;
  evenRevoked?: boolean;
}

export type Operation = (marketplace: Marketplace) => HttpRoute;

/** One operation below /api/v1; what `answer` returns is the JSON body, or an answer of its own making. */
export function operation<Code extends Who>(
  name: `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`,
  who: Code,
  answer: (call: CallOf[Code]) => object,
  { evenBanned, evenRevoked }: Options = {},
): Operation {
  const [method = '', path = ''] = name.split(' ');
  const access = { evenBanned: evenBanned ?? method === 'GET', evenRevoked };
  return ({ store, channel, print, later }) => ({
    method,
    path: `/api/v1${path}`,
    answer(exchange) {
      const events = endPickupWindows(store);
      try {
        const call = {
          ...exchange,
          store,
          print,
          later,
          send: (added: MarketEvent[]) => void events.push(...added),
        };
        // What is admitted under a code has the members that CallOf lists for it.
        const body = answer(admit(call, who, access) as CallOf[Code]);
        return isAnswer(body) ? body : jsonAnswer(body);
      } finally {
        channel.send(events);
      }
    },
  });
}

function admit(call: Call, who: Who, access: { evenBanned: boolean; evenRevoked?: boolean }): Call {
  if (who === 'V') return call;
  const { store, address } = call;
  const signedIn = requirePerson(store, who, call, access);
  const person: PersonCall = { ...call, ...signedIn, viewer: { store, user: signedIn.user, address } };
  if (who === 'N' || who === 'U') return person;
  const ride = requireRide(store, who, signedIn.user, call);
  // Some rides have no offer, which matters only to operations that ask for it. The app's compiler, which its own
  // tests use here too, would read a getter of the literal at once.
  return Object.defineProperty({ ...person, ride } as RideCall, 'offer', {
    get: () => requireOffer(store, ride, call),
  });
}

function isAnswer(body: object): body is Answer {
  return 'content' in body && 'status' in body && 'headers' in body;
}
