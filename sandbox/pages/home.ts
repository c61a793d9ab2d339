/*
 * Builds the testers' guide from the store's current content: test controls, recent SMS codes,
 * test cards, prepared situations and accounts. answerHome puts the maintenance check in front of
 * answerGuide, which collects the sections through writeControls, writeTable and writeView and
 * hands them to pageAnswer. Building the page changes nothing in the store. Its buttons and links
 * carry data attributes, and the scripts from home-script turn a click into a request, so both
 * sides must agree on the attribute names and their format.
 */
import type { Answer, Exchange } from '../http/exchange';
import { CASE_GROUPS } from '../seed/cases/cases';
import { listAccounts, SEED_PASSWORD } from '../seed/people';
import type { Store } from '../store/store';
import { html, type Markup, pageAnswer } from './layout';
import { CONTROL_SCRIPT, OPENING_SCRIPT } from './home-script';

/**
 * Limits the list of SMS codes, so that a long test session does not fill the page.
 */
const SHOWN_MESSAGES = 5;

/**
 * Keyed by the first segment of an app path. writeView shows the path itself for a segment that
 * has no entry.
 */
const SCREENS: Record<string, string> = {
  ride: 'annonce',
  conversation: 'discussion',
  'conversations-list': 'messagerie',
  'ride-proposals-and-matching-routes': 'offres reçues',
  'user-related-rides': 'annonces',
  'rides-search': 'recherche',
  routes: 'trajets',
  transactions: 'transactions',
  invoices: 'factures',
  infos: 'informations',
  'personal-informations': 'identité',
  'current-user-profile': 'menu',
  'publish-regular-ride': 'publier',
};

/**
 * The answers have no `path`: CONTROL_SCRIPT adds it from the input with id "path" just before it
 * sends one to /answers.
 */
const NEXT_CALL: [label: string, answer: object][] = [
  ['échoue', { status: 500, body: {} }],
  ['est refusé', { status: 422, body: { error: "Cette action n'est plus possible." } }],
  ['attend 5 secondes', { delay_ms: 5000 }],
  ['se perd', { drop: true }],
];

/**
 * `name` becomes the key of the PATCH body, so "refusés" under "Virements vers la banque" sends {
 * payouts: 'fail' }. The labels are only shown.
 */
const SETTINGS: [subject: string, name: string, values: [label: string, value: string][]][] = [
  [
    'Virements vers la banque',
    'payouts',
    [
      ['réussis', 'succeed'],
      ['refusés', 'fail'],
      ['sans réponse', 'silent'],
    ],
  ],
  [
    'Paiements',
    'pay_ins',
    [
      ['normaux', 'normal'],
      ['en attente', 'hold'],
      ['refusés', 'fail'],
    ],
  ],
];

/**
 * These pairs are only text for the guide: changing one changes what testers read, not how a card
 * or code behaves.
 */
const TEST_VALUES: [value: string, effect: string][] = [
  ['4970 1000 0000 1111', 'carte acceptée'],
  ['4970 1000 0000 3333', 'la banque demande une confirmation'],
  ['4970 1000 0000 4444', 'paiement refusé par la banque'],
  ['4970 1000 0000 5555', 'carte refusée à l’enregistrement'],
  ['4970 1000 0000 7771', 'numéro refusé'],
  ['4970 1000 0000 7772', 'date d’expiration refusée'],
  ['4970 1000 0000 7773', 'cryptogramme refusé'],
  ['BIENVENUE5', 'code promotion de 5 €'],
  ['OFFERT', 'code promotion qui paie tout ce qui reste dû'],
];

/** Answers "/": with 503 during maintenance, which the app checks at start, otherwise with the guide for testers. */
export function answerHome(store: Store, exchange: Exchange): Answer {
  if (!store.settings.maintenance) return answerGuide(store, exchange, { hasApp: false });
  return pageAnswer('Maintenance', html`<p>Le bac à sable est en maintenance.</p>`, { status: 503 });
}

/** The guide for testers: accounts, situations and test controls. With `hasApp`, its links open the app signed in. */
export function answerGuide(store: Store, { address }: Exchange, { hasApp }: { hasApp: boolean }): Answer {
  // Browsers store the app's session for each host name, so two people can use "localhost" and "127.0.0.1" at once.
  const names = address.includes('localhost') ? ['localhost', '127.0.0.1'] : ['127.0.0.1', 'localhost'];
  // Only the first occurrence of the host name is swapped, so port and scheme stay. An address
  // with neither name stays as it is. The empty fallbacks satisfy the type checker, as `names` has
  // two entries in both cases.
  const otherAddress = `${address.replace(names[0] ?? '', names[1] ?? '')}/sandbox`;
  // Takes the last five entries and shows the last one first. `slice` makes a copy, so `reverse`
  // does not reorder the list that the store returned.
  const messages = store.textMessages.all().slice(-SHOWN_MESSAGES).reverse();
  return pageAnswer(
    'Bac à sable Velmaro',
    html`<p>
        Le serveur fonctionne. Mot de passe de tous les comptes de départ : <strong>${SEED_PASSWORD}</strong>
      </p>
      ${
        hasApp
          ? html`<p>
              Chaque lien ouvre l’application, connectée comme cette personne. Pour deux personnes à la fois,
              ouvrez cette page aussi sous <a href="${otherAddress}">une autre adresse</a>.
            </p>`
          : html`<p>
              Connectez-vous avec l’adresse indiquée, puis ouvrez le chemin dans l’application. Lancé avec
              <code>--app dist/web</code>, le bac à sable le fait d’un clic.
            </p>`
      }
      ${writeControls(store)}
      <h2>Derniers codes reçus par SMS</h2>
      ${messages.length > 0 ? writeTable(messages.map(({ phone, code }) => [phone, code])) : html`<p>Aucun pour le moment.</p>`}
      <h2>Cartes et codes promotion</h2>
      ${writeTable(TEST_VALUES)}
      ${CASE_GROUPS.map(
        ({ title, cases }) =>
          html`<h2>${title}</h2>
            ${writeTable(
              cases.map(([name, ...views]) => [
                name,
                views.map(([account, path]) => writeView(store, { account, path, hasApp })),
              ]),
            )}`,
      )}
      <h2>Comptes</h2>
      ${writeTable(
        listAccounts(store).map(({ name, email }) => [
          name,
          hasApp ? html`<a href="/" data-email="${email}">${email}</a>` : email,
        ]),
      )}`,
    { script: CONTROL_SCRIPT + (hasApp ? OPENING_SCRIPT : '') },
  );
}

/**
 * Writes one person's view of a situation. With the app it is a link that OPENING_SCRIPT
 * intercepts to sign in first; without it, the email and path are plain text to copy.
 */
function writeView(
  store: Store,
  { account, path, hasApp }: { account: string; path: string; hasApp: boolean },
): Markup {
  const email = `${account}@velmaro.test`;
  // Falls back to the account name if no user has this email, so a missing person does not break
  // the whole guide.
  const firstname = store.users.find((user) => user.email === email)?.firstname ?? account;
  // A path such as "ride/12" is looked up as "ride" and shown as "annonce".
  const screen = SCREENS[path.split('/')[0] ?? ''] ?? path;
  return html`<div>
    ${
      hasApp
        ? html`<a href="/${path}" data-email="${email}">${firstname} : ${screen}</a>`
        : html`${email}<br /><code>/${path}</code>`
    }
  </div>`;
}

/**
 * Cells may be text, markup or arrays of markup, because `html` handles each kind. The situations
 * rely on this: their second cell is an array with one block per view.
 */
function writeTable(rows: unknown[][]): Markup {
  return html`<table>
    ${rows.map(
      (cells) =>
        html`<tr>
          ${cells.map((cell) => html`<td>${cell}</td>`)}
        </tr>`,
    )}
  </table>`;
}

/** Buttons for the test controls that are useful while looking at a screen. */
function writeControls(store: Store): Markup {
  // Only documents that have an attachment and still await a decision get the two buttons.
  const uploaded = store.documents.filter(
    ({ state, attachments }) => state === 'created' && attachments.length > 0,
  );
  return html`<h2>Commandes</h2>
    <p>
      <label
        >Le prochain appel à cette adresse (« ** » : toutes)
        <input id="path" value="/api/v1/**" />
      </label>
    </p>
    ${writeChoices(NEXT_CALL.map(([label, answer]) => [label, 'POST /answers', answer]))}
    ${SETTINGS.map(
      ([subject, name, values]) =>
        html`<p>${subject}</p>
          ${writeChoices(values.map(([label, value]) => [label, 'PATCH /settings', { [name]: value }]))}`,
    )}
    ${uploaded.map(
      ({ id, user_id, mangopay_type }) =>
        html`<p>${store.users.require(user_id).firstname} a déposé : ${mangopay_type}</p>
          ${writeChoices([
            ['valider', `PATCH /documents/${id}`, { state: 'succeeded' }],
            ['refuser', `PATCH /documents/${id}`, { state: 'failed', deny_reason: 'DOCUMENT_UNREADABLE' }],
          ])}`,
    )}
    ${writeChoices([['Tout remettre à zéro', 'POST /reset', {}]])}`;
}

/**
 * `control` is a method and a path with one space between them, which CONTROL_SCRIPT splits apart
 * again. The body travels as JSON in an attribute; `html` escapes its quotes, and the browser
 * restores them before the script parses it.
 */
function writeChoices(choices: [label: string, control: string, body: object][]): Markup {
  return html`<div class="choices">
    ${choices.map(
      ([label, control, body]) =>
        html`<button data-control="${control}" data-body="${JSON.stringify(body)}">${label}</button>`,
    )}
  </div>`;
}
