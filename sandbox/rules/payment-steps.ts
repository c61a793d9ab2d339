import type { Marketplace } from '../marketplace';
import type { ChargeRecord } from '../store/records';
import { abandonPage, answerPage, settleCharge } from './payments';

const DECISION_TIME = 1500;
/** A page that nobody opens, and one that has been closed: it calls every two seconds while it is open. */
const OPENING_TIME = 30_000;
const SILENCE_TIME = 5000;

type Steps = Pick<Marketplace, 'store' | 'later'>;

/** Sees to it that a charge is decided, whatever the payer does. */
export function awaitDecision({ store, later }: Steps, charge: ChargeRecord): void {
  const { page, outcome } = charge;
  if (page && !outcome) later(OPENING_TIME, () => (page.calls === 0 ? abandonPage(store, charge) : []));
  else later(DECISION_TIME, () => settleCharge(store, charge));
}

/** The page is open; without a further call it has been closed. */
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
  // Whoever gives up instalments goes on in the app at once.
  if (!isConfirmed && charge.page?.kind === 'instalments') channel.send(abandonPage(steps.store, charge));
  answerPage(charge, isConfirmed);
  awaitDecision(steps, charge);
}
