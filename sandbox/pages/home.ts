import type { Answer } from '../http/exchange';
import { listAccounts, SEED_PASSWORD } from '../seed/people';
import type { Store } from '../store/store';
import { html, pageAnswer } from './layout';

const SHOWN_MESSAGES = 5;

/** The health check, and a first help for whoever opens the address in a browser. */
export function answerHome(store: Store): Answer {
  if (store.settings.maintenance) {
    return pageAnswer('Maintenance', html`<p>Le bac à sable est en maintenance.</p>`, { status: 503 });
  }
  const messages = store.textMessages.all().slice(-SHOWN_MESSAGES).reverse();
  return pageAnswer(
    'Bac à sable Velmaro',
    html`<p>
        Le serveur fonctionne. Mot de passe de tous les comptes de départ : <strong>${SEED_PASSWORD}</strong>
      </p>
      <h2>Derniers codes reçus par SMS</h2>
      ${
        messages.length > 0
          ? html`<table>
              ${messages.map(
                ({ phone, code }) =>
                  html`<tr>
                    <td>${phone}</td>
                    <td>${code}</td>
                  </tr>`,
              )}
            </table>`
          : html`<p>Aucun pour le moment.</p>`
      }
      <h2>Comptes</h2>
      <table>
        ${listAccounts(store).map(
          ({ name, email }) =>
            html`<tr>
              <td>${name}</td>
              <td>${email}</td>
            </tr>`,
        )}
      </table>`,
  );
}
