import { OK } from '../http/exchange';
import { type Fields, toBoolean, toFields, toInteger, toNumber, toText } from '../http/fields';
import { INVALID, invalidFields, notPossible } from '../refusals';
import { settleHeldCharges } from '../rules/payments';
import { seed } from '../seed/seed';
import { emptyStore, type Settings } from '../store/store';
import { control } from './control';

const MAX_CANNED_ANSWERS = 20;
const MAX_TIMES = 100;
const MAX_DELAY = 30_000;
const MAX_CLOCK_DISTANCE = 400 * 24 * 3600 * 1000;

const SETTING_VALUES = {
  pay_ins: ['normal', 'hold', 'fail'],
  payouts: ['succeed', 'fail', 'silent'],
} satisfies Partial<Record<keyof Settings, string[]>>;

export const serverControls = [
  control('POST /reset', ({ store, log, cannedAnswers, cancelSteps }) => {
    cancelSteps();
    store.clock.reset();
    emptyStore(store);
    seed(store);
    log.clear();
    cannedAnswers.clear();
    return OK;
  }),

  control('GET /clock', ({ store }) => ({ now: store.clock.now().toISOString() })),

  control('POST /clock', ({ store, body }) => {
    const seconds = toNumber(body.advance_seconds);
    const moment =
      seconds === null ? new Date(toText(body.now)) : new Date(store.clock.now().getTime() + seconds * 1000);
    if (!(Math.abs(moment.getTime() - Date.now()) <= MAX_CLOCK_DISTANCE))
      throw invalidFields({ now: INVALID });
    store.clock.moveTo(moment);
    return { now: store.clock.now().toISOString() };
  }),

  control('POST /answers', ({ cannedAnswers, body }) => {
    if (cannedAnswers.count >= MAX_CANNED_ANSWERS) throw notPossible('Trop de réponses en attente.');
    const path = toText(body.path);
    const hasReply = body.status !== undefined || body.body !== undefined;
    if (!path.startsWith('/') || path.startsWith('/sandbox')) throw invalidFields({ path: INVALID });
    cannedAnswers.add({
      method: toText(body.method).toUpperCase() || null,
      path,
      times: readWithin(body, 'times', { from: 1, to: MAX_TIMES, otherwise: 1 }),
      delay_ms: readWithin(body, 'delay_ms', { from: 0, to: MAX_DELAY, otherwise: 0 }),
      reply: toBoolean(body.drop)
        ? 'drop'
        : hasReply
          ? {
              status: readWithin(body, 'status', { from: 200, to: 599, otherwise: 200 }),
              body: body.body ?? {},
            }
          : null,
    });
    return OK;
  }),

  control('DELETE /answers', ({ cannedAnswers }) => {
    cannedAnswers.clear();
    return OK;
  }),

  control('GET /requests', ({ log, query }) =>
    log.list({ path: query.get('path') ?? undefined, after: Number(query.get('after') ?? 0) }),
  ),

  control('DELETE /requests', ({ log }) => {
    log.clear();
    return OK;
  }),

  control('PATCH /settings', ({ store, body, send }) => {
    const { settings } = store;
    for (const [name, values] of Object.entries(SETTING_VALUES)) {
      if (body[name] === undefined) continue;
      if (!values.includes(toText(body[name]))) throw invalidFields({ [name]: INVALID });
      Object.assign(settings, { [name]: body[name] });
    }
    if (body.maintenance !== undefined) settings.maintenance = toBoolean(body.maintenance);
    if (body.current_cgu_version !== undefined) {
      settings.current_cgu_version = toText(body.current_cgu_version);
    }
    Object.assign(settings.mobile_versions, toFields(body.mobile_versions));
    if (body.pay_ins !== undefined) send(settleHeldCharges(store));
    return settings;
  }),
];

function readWithin(
  body: Fields,
  name: string,
  { from, to, otherwise }: { from: number; to: number; otherwise: number },
): number {
  if (body[name] === undefined) return otherwise;
  const value = toInteger(body[name]);
  if (value === null || value < from || value > to) throw invalidFields({ [name]: INVALID });
  return value;
}
