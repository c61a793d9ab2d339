import type { Marketplace } from '../marketplace';
import type { ChargeRecord } from '../store/records';
import { abandonPage, answerPage, settleCharge } from './payments';

const DECISION_TIME = 1500;
/** A payment ends after this time if the payer has not opened its page. */
const OPENING_TIME = 30_000;
/** A payment ends after this time without a call from its page, which calls every two seconds while it is open. */
const SILENCE_TIME = 5000;

type Steps = Pick<Marketplace, 'store' | 'later'>;

/** Schedules the end of a payment: soon if it is decided, otherwise when its page has not been opened in time. */
export function awaitDecision({ store, later }: Steps, charge: ChargeRecord): void {
  const { page, outcome } = charge;
  if (page && !outcome) later(OPENING_TIME, () => (page.calls === 0 ? abandonPage(store, charge) : []));
  else later(DECISION_TIME, () => settleCharge(store, charge));
}

/** Called by the open page every two seconds. If the next call does not come, the payer has closed the page. */
export function notePageCall({ store, later }: Steps, charge: ChargeRecord): void {
  const { page } = charge;
  if (!page) return;
  const call = (page.calls += 1);
  later(SILENCE_TIME, () => (page.calls === call ? abandonPage(store, charge) : []));
}

export function decideOnPage(
  { channel, ...steps }: Steps & Pick<Marketplace, 'channel'>,
  charge: ChargeRecord,
  isConfirmed: boolean,
): void {
  // End refused instalments immediately, because the app lets the payer try again at once.
  if (!isConfirmed && charge.page?.kind === 'instalments') channel.send(abandonPage(steps.store, charge));
  answerPage(steps.store, charge, isConfirmed);
  awaitDecision(steps, charge);
}
