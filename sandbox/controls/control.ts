import type { MarketEvent } from '../events';
import type { CannedAnswers } from '../http/canned-answers';
import { type Exchange, type HttpRoute, jsonAnswer } from '../http/exchange';
import type { RequestLog } from '../http/request-log';
import type { Marketplace } from '../marketplace';

export interface ControlledParts extends Marketplace {
  log: RequestLog;
  cannedAnswers: CannedAnswers;
}

interface ControlCall extends Exchange, ControlledParts {
  /** Collects events, which are sent when the control has finished. */
  send(events: MarketEvent[]): void;
}

export type Control = (parts: ControlledParts) => HttpRoute;

/** Defines a test control, called at `/sandbox` followed by its path. `answer` returns the JSON body. */
export function control(
  name: `${'GET' | 'POST' | 'PATCH' | 'DELETE'} /${string}`,
  answer: (call: ControlCall) => object,
): Control {
  const [method = '', path = ''] = name.split(' ');
  return (parts) => ({
    method,
    path: `/sandbox${path}`,
    answer(exchange) {
      const events: MarketEvent[] = [];
      try {
        return jsonAnswer(answer({ ...exchange, ...parts, send: (added) => void events.push(...added) }));
      } finally {
        parts.channel.send(events);
      }
    },
  });
}
