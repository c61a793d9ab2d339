import type { SignedIn } from '../access/sessions';
import { requireOffer, requirePerson, requireRide, type Who } from '../access/who';
import type { MarketEvent } from '../events';
import { type Answer, type Exchange, type HttpRoute, jsonAnswer } from '../http/exchange';
import type { Marketplace } from '../marketplace';
import { endPickupWindows } from '../rules/rides';
import type { OfferRecord, RideRecord } from '../store/records';
import type { Viewer } from '../views/viewer';

/** The argument of an operation: its request and the marketplace. */
export interface Call extends Exchange, Pick<Marketplace, 'store' | 'print' | 'later'> {
  /** Collects events, which are sent when the operation has finished. */
  send(events: MarketEvent[]): void;
}

export interface PersonCall extends Call, SignedIn {
  viewer: Viewer;
}

export interface RideCall extends PersonCall {
  ride: RideRecord;
  /** The offer of the path's `offerId` or `conversationId`; without either, the ride's booked offer. */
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
  /** Also admits banned users. GET does by default; set it for other operations that only read. */
  evenBanned?: boolean;
  evenRevoked?: boolean;
}

export type Operation = (marketplace: Marketplace) => HttpRoute;

/** Defines an operation, called at `/api/v1` followed by its path. `answer` returns the JSON body or an `Answer`. */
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
        // `admit` adds the members that `CallOf` lists for this code; the compiler cannot know that.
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
  // `offer` is a getter, because `requireOffer` refuses rides without an offer: only operations that read it need one.
  // Babel, which compiles this file for the app's tests, would call a getter inside the literal immediately.
  return Object.defineProperty({ ...person, ride } as RideCall, 'offer', {
    get: () => requireOffer(store, ride, call),
  });
}

function isAnswer(body: object): body is Answer {
  return 'content' in body && 'status' in body && 'headers' in body;
}
