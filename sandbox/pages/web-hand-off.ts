/*
 * Opens pages for a user whose session tokens and target path arrive as Base64 JSON in the field
 * "t". Both routes go through withHandOff, which decodes the payload, checks the path and the
 * session, and only then calls the page's own function. The phone form sends the payload back in a
 * hidden field, so the POST is checked from the start again and no state is kept between the two
 * requests.
 */
import { requireSession } from '../access/sessions';
import type { Answer, HttpRoute } from '../http/exchange';
import { toFields, toText } from '../http/fields';
import { notEntitled, Refusal } from '../refusals';
import { replacePhone } from '../rules/phones';
import type { UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { html, type Markup, pageAnswer, refusalPage } from './layout';

const PHONE_PATH = '/sign-up/phone/edit';

interface HandOff {
  user: UserRecord;
  path: string;
}

/** Pages of the web site that the app opens with its own session, whose tokens are in the URL. */
export function createHandOffRoutes(store: Store): HttpRoute[] {
  return [
    {
      method: 'GET',
      path: '/las/la',
      answer: ({ query }) => {
        const payload = query.get('t') ?? '';
        return withHandOff(store, payload, ({ user, path }) =>
          signedInPage(user, path === PHONE_PATH ? phoneForm(payload) : html`<p>Page demandée : ${path}</p>`),
        );
      },
    },
    {
      method: 'POST',
      path: '/las/la',
      answer: ({ body }) => {
        const payload = toText(body.t);
        return withHandOff(store, payload, ({ user }) => {
          // Thrown inside withHandOff's callback, so the user sees it as a page with status 403.
          if (user.banned_at) throw notEntitled();
          try {
            replacePhone(store, user, toText(body.phone));
          } catch (error) {
            // Handled here rather than in withHandOff, so that a refused number shows the form
            // again with its reason and can be corrected.
            if (!(error instanceof Refusal)) throw error;
            return signedInPage(user, phoneForm(payload, error.message), error.status);
          }
          return signedInPage(user, html`<p>Votre nouveau numéro est enregistré : ${user.phone}</p>`);
        });
      },
    },
  ];
}

/**
 * The callback runs inside the try block, so a Refusal from the session check or from the page
 * itself becomes an error page. Other errors pass through.
 */
function withHandOff(store: Store, payload: string, answer: (handOff: HandOff) => Answer): Answer {
  const record = readPayload(payload);
  const path = record?.redirect_url ?? '/';
  // A missing path counts as "/". "/aide" passes, while "aide" and "//aide" are refused, because a
  // second slash would start a host name.
  if (!record || typeof path !== 'string' || !/^\/(?!\/)/.test(path)) return refusalPage();
  try {
    const { user } = requireSession(store, {
      'access-token': toText(record['access-token']),
      client: toText(record.client),
      uid: toText(record.uid),
    });
    return answer({ user, path });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return pageAnswer('Connexion impossible', html`<p>${error.message}</p>`, { status: error.status });
  }
}

/** Decodes the tokens and path. The URL contains unescaped Base64, so plus signs arrive as blanks. */
function readPayload(payload: string) {
  try {
    // "ab cd" becomes "ab+cd" again. Buffer.from skips invalid characters without an error, so
    // damaged input usually fails in JSON.parse and gives null.
    const text = Buffer.from(payload.replaceAll(' ', '+'), 'base64').toString('utf8');
    return toFields(JSON.parse(text));
  } catch {
    return null;
  }
}

function signedInPage({ firstname, lastname }: UserRecord, content: Markup, status = 200): Answer {
  return pageAnswer(`Connecté en tant que ${firstname} ${lastname}`, content, { status });
}

function phoneForm(payload: string, refusal?: string): Markup {
  return html`<form method="post" action="/las/la">
    <input type="hidden" name="t" value="${payload}" />
    ${refusal && html`<p role="alert">${refusal}</p>`}
    <p>
      <label
        >Nouveau numéro de téléphone<br /><input
          type="tel"
          name="phone"
          placeholder="+33 6 12 34 56 78"
          required
      /></label>
    </p>
    <p><button class="main">Enregistrer</button></p>
  </form>`;
}
