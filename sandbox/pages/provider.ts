/*
 * Stands in for the payment provider in two ways. The app posts card data to a registration and
 * gets JSON back. A payer opens a charge's page by its key, answers a bank confirmation or an
 * instalment plan, and is sent back to the app. While the page is open, its script reports to the
 * calls route, and the payment rules use these reports and the answer to settle the charge.
 */
import { toFrenchDay } from '../clock';
import { type Answer, type HttpRoute, jsonAnswer, OK } from '../http/exchange';
import { toText } from '../http/fields';
import { notEntitled } from '../refusals';
import { registerCard } from '../rules/cards';
import { getCheckoutAmounts } from '../rules/checkout';
import { planInstalments } from '../rules/instalments';
import { decideOnPage, notePageCall } from '../rules/payment-steps';
import type { ChargeRecord, ProviderPageRecord } from '../store/records';
import type { Store } from '../store/store';
import { formatDay, formatEuros } from '../texts';
import { html, type Markup, pageAnswer, refusalPage } from './layout';
import { findAppOrigin, returnToApp, writeOriginField, type MarketplaceOfApps } from './way-back';

/**
 * Shared by showing and answering: the form names no target, so the browser posts it to the page's
 * own address. PRESENCE_SCRIPT also builds its address from this path.
 */
const PAGE_PATH = '/provider/payments/:key';
/** An open page calls the sandbox every two seconds. When the calls stop, the payment ends as refused. */
const PRESENCE_SCRIPT = `setInterval(() => fetch(location.pathname + '/calls', { method: 'POST' }), 2000);`;

/** Plays the payment provider: registers cards, and serves the pages on which payers confirm a payment. */
export function createProviderRoutes(parts: MarketplaceOfApps): HttpRoute[] {
  const { store, origins } = parts;
  return [
    {
      method: 'POST',
      path: '/provider/card-registrations/:registrationId',
      answer({ params, body }) {
        const registration = store.cardRegistrations.require(Number(params.registrationId));
        const { access_key, preregistration_data } = registration;
        // Both values must match those stored with the registration; knowing its id is not enough
        // to register a card.
        if (body.accessKey !== access_key || body.preregistrationData !== preregistration_data) {
          throw notEntitled();
        }
        const ResultMessage = registerCard(store, registration, {
          number: toText(body.cardNumber),
          expiry: toText(body.cardExpirationDate),
          verificationNumber: toText(body.cardVerificationNumber),
        });
        // The provider's own message tells the app why the card was refused, so it is passed on
        // unchanged.
        if (ResultMessage !== 'Success') return jsonAnswer({ ResultMessage }, { status: 422 });
        // Read after registerCard, so that anything it sets on the registration is in the answer.
        const { id, registration_data: RegistrationData } = registration;
        return jsonAnswer({ Id: String(id), RegistrationData, ResultMessage });
      },
    },
    {
      method: 'GET',
      path: PAGE_PATH,
      answer(exchange) {
        const charge = findCharge(store, exchange.params.key);
        if (!charge) return refusalPage();
        // A charge that is already settled gets no form, for example when the payer reloads the
        // page.
        if (charge.outcome || charge.status !== 'created') {
          return pageAnswer('Paiement terminé', html`<p>Vous pouvez fermer cette fenêtre.</p>`);
        }
        // Loading the page counts as the first call, because the script's interval sends its own
        // first one only after two seconds.
        notePageCall(parts, charge);
        // The form carries the app's origin along, so that the POST below can still find out where
        // to return the payer.
        const originField = writeOriginField(findAppOrigin(exchange, origins));
        return charge.page.kind === 'bank'
          ? askHolder(store, charge, originField)
          : askForInstalments(store, charge, originField);
      },
    },
    {
      method: 'POST',
      path: PAGE_PATH,
      answer(exchange) {
        const charge = findCharge(store, exchange.params.key);
        if (!charge) return refusalPage();
        // Anything but "yes" counts as a refusal, including a form without an answer.
        const isConfirmed = exchange.body.answer === 'yes';
        // The decision is recorded before the answer sends the payer back, so the app finds it
        // when it asks.
        decideOnPage(parts, charge, isConfirmed);
        const { confirmed_url, refused_url } = charge.page;
        return returnToApp(isConfirmed ? confirmed_url : refused_url, findAppOrigin(exchange, origins));
      },
    },
    {
      method: 'POST',
      path: `${PAGE_PATH}/calls`,
      // An unknown key also gets OK: the page ignores the answer, and there is no payment to keep
      // alive.
      answer({ params }) {
        const charge = findCharge(store, params.key);
        if (charge) notePageCall(parts, charge);
        return jsonAnswer(OK);
      },
    },
  ];
}

/**
 * A charge known to have a page, so the routes can read its kind and return addresses without
 * checking for null.
 */
type ChargeWithPage = ChargeRecord & { page: ProviderPageRecord };

function findCharge(store: Store, key: string | undefined): ChargeWithPage | undefined {
  return store.charges.find(({ page }) => page?.key === key) as ChargeWithPage | undefined;
}

function askHolder(store: Store, charge: ChargeRecord, originField: Markup): Answer {
  return questionPage('Votre banque', {
    question: html`<p>Confirmez-vous ce paiement à Velmaro ?</p>
      <p class="amount">${formatEuros(getAmount(store, charge))}</p>
      <p>${getTitle(store, charge)}</p>`,
    yes: 'Confirmer le paiement',
    no: 'Refuser',
    originField,
  });
}

/**
 * The total adds up the planned instalments instead of repeating the price, so it includes the
 * fees and matches the rows above it.
 */
function askForInstalments(store: Store, charge: ChargeRecord, originField: Markup): Answer {
  // The plan starts from today in France by the sandbox's clock, which the store holds, not by the
  // computer's time.
  const instalments = planInstalments(getAmount(store, charge), toFrenchDay(store.clock.now()));
  return questionPage('Paiement en 4 fois', {
    question: html`<p>${getTitle(store, charge)}</p>
      <table class="sums">
        ${instalments.map(
          ({ date, amount }) =>
            html`<tr>
              <td>${formatDay(date)}</td>
              <td>${formatEuros(amount)}</td>
            </tr>`,
        )}
        <tr>
          <th>Total, frais compris</th>
          <th>${formatEuros(instalments.reduce((total, { amount }) => total + amount, 0))}</th>
        </tr>
      </table>`,
    yes: 'Confirmer',
    no: 'Revenir à Velmaro',
    originField,
  });
}

/**
 * Both kinds of page share this form. The button values "yes" and "no" are what the POST route
 * reads, so only the labels may vary.
 */
function questionPage(
  title: string,
  { question, yes, no, originField }: { question: Markup; yes: string; no: string; originField: Markup },
): Answer {
  return pageAnswer(
    title,
    html`${question}
      <form method="post">
        ${originField}
        <p><button class="main" name="answer" value="yes">${yes}</button></p>
        <p><button name="answer" value="no">${no}</button></p>
      </form>`,
    { script: PRESENCE_SCRIPT },
  );
}

/**
 * Works the amount out from the offer each time a page is shown; it is not read from the charge.
 */
function getAmount(store: Store, { offer_id }: ChargeRecord): number {
  return getCheckoutAmounts(store, store.offers.require(offer_id)).price_to_pay;
}

/**
 * Goes from charge to offer to ride, and gives the ride's title followed by its two cities.
 */
function getTitle(store: Store, { offer_id }: ChargeRecord): string {
  const { title, from, to } = store.rides.require(store.offers.require(offer_id).ride_id);
  return `${title}, ${from.city} - ${to.city}`;
}
