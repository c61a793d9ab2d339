/*
 * Builds a GET and a POST route on one path for each network. GET lists the accounts that may sign
 * in; its form posts the chosen id, "new" or "none" back, and POST cancels, registers or finds the
 * user, opens a session and passes its tokens to the app in a URL. The web origin is known only at
 * the first request, so the form has to carry it to the second.
 */
import { openSession } from '../access/sessions';
import type { Exchange, HttpRoute } from '../http/exchange';
import { toText } from '../http/fields';
import { registerFromNetwork } from '../rules/accounts';
import type { Provider, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { APP_SCHEME } from '../tables/addresses';
import { html, pageAnswer, refusalPage } from './layout';
import { findAppOrigin, leavePage, returnToApp, writeOriginField, type MarketplaceOfApps } from './way-back';

const NETWORKS: [provider: Provider, name: string][] = [
  ['facebook', 'Facebook'],
  ['apple', 'Apple'],
  ['google_oauth2', 'Google'],
];

/** Plays the sign-in pages of social networks: testers choose an account and return to the app signed in. */
export function createSocialSignInRoutes({ store, origins }: MarketplaceOfApps): HttpRoute[] {
  return NETWORKS.flatMap(([provider, name]): HttpRoute[] => {
    const path = `/api/v1/auth/${provider}`;
    return [
      {
        method: 'GET',
        path,
        answer(exchange) {
          if (!comesFromApp(exchange)) return refusalPage();
          // The form has no action, so it posts to the current URL and keeps the query that
          // comesFromApp checks again.
          const originField = writeOriginField(findAppOrigin(exchange, origins));
          const people = findPeople(store, provider);
          return pageAnswer(
            `Connexion avec ${name}`,
            html`<form method="post">
              ${originField} ${people.length > 0 && html`<h2>Continuer avec un compte existant</h2>`}
              ${people.map(
                ({ id, firstname, lastname, email }) =>
                  html`<p>
                    <button name="account" value="${id}">${firstname} ${lastname}<br />${email}</button>
                  </p>`,
              )}
              <p><button class="main" name="account" value="new">Créer un nouveau compte</button></p>
              <p><button name="account" value="none">Annuler</button></p>
            </form>`,
          );
        },
      },
      {
        method: 'POST',
        path,
        answer(exchange) {
          if (!comesFromApp(exchange)) return refusalPage();
          const account = toText(exchange.body.account);
          if (account === 'none') return leavePage();
          // Searches the same filtered list as the GET page, so an account banned or removed since
          // then is refused. Text that is no number becomes NaN and matches nobody.
          const user =
            account === 'new'
              ? registerFromNetwork(store, provider)
              : findPeople(store, provider).find(({ id }) => id === Number(account));
          if (!user) return refusalPage();
          return returnToApp(writeReturnAddress(store, user), findAppOrigin(exchange, origins));
        },
      },
    ];
  });
}

function comesFromApp({ query }: Exchange): boolean {
  return query.get('auth_origin_url') === APP_SCHEME;
}

/**
 * An account belongs to the one provider stored with it; the same person under another network is
 * not listed.
 */
function findPeople(store: Store, provider: Provider): UserRecord[] {
  return store.users.filter((user) => user.provider === provider && !user.banned_at && !user.removed_at);
}

/**
 * Opens a new session on each call, then renames two of its values for the URL: "access-token"
 * becomes auth_token and client becomes client_id.
 */
function writeReturnAddress(store: Store, user: UserRecord): string {
  const { 'access-token': token, client, uid, expiry } = openSession(store, user);
  const values = { auth_token: token, client_id: client, uid, expiry };
  // Escaping keeps a value from breaking the query: "a+b=" is sent as "a%2Bb%3D".
  const query = Object.entries(values).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${APP_SCHEME}?${query.join('&')}`;
}
