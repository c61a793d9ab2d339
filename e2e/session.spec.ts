/*
 * Checks what the app shows at its start, and when it returns to the foreground, if the session,
 * the server, the network or the version is not in order. The state of the server is set through
 * the `marketplace` fixture, mostly before the page is opened. The cases must stay distinct: only
 * a revoked session signs the user out, and neither an error nor an unreachable server may look
 * like maintenance or an expired session.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';

const SOPHIE = 'sophie@velmaro.test';

test('a revoked session leads to the sign-in screen with one notice', async ({ page, marketplace }) => {
  await marketplace.signIn(page, SOPHIE);
  // Ends the session on the server only. The browser still holds its credentials and learns of
  // this at the next request.
  await marketplace.control('DELETE', '/sessions', { email: SOPHIE });
  await page.goto('/');

  await expect(page.getByRole('alert')).toHaveText('Session expirée, merci de vous re-\u2060connecter.');
  await expect(page.getByRole('button', { name: 'Connexion' })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
});

test('a server error does not end the session', async ({ page, marketplace }) => {
  await marketplace.signIn(page, SOPHIE);
  // Twenty answers also cover automatic retries, so no quick success can hide the error.
  await marketplace.control('POST', '/answers', {
    method: 'GET',
    path: '/api/v1/auth/validate_token',
    status: 500,
    times: 20,
    body: {},
  });
  // Starts to wait before the page opens, or the response could be missed. Without it, the tabs
  // might be checked before the error has arrived.
  const refused = page.waitForResponse((response) => response.status() === 500);
  await page.goto('/');
  await refused;
  await expect(page.getByRole('tab', { name: 'Annonces' })).toBeVisible();
});

test('the maintenance screen disappears without a reload when the server is back', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, SOPHIE);
  await marketplace.control('PATCH', '/settings', { maintenance: true });
  await page.goto('/');
  await expect(page.getByText('en cours de maintenance')).toBeVisible();

  await marketplace.control('PATCH', '/settings', { maintenance: false });
  // Stands in for a reload: the app has to ask the server again when it becomes visible.
  await comeBackToForeground(page);
  await expect(page.getByRole('tab', { name: 'Annonces' })).toBeVisible();
});

test('without a network, a notice covers the app until the network is back, and what was typed stays', async ({
  page,
  context,
  marketplace,
}) => {
  const email = page.getByRole('textbox', { name: 'Adresse e-mail' });
  await page.goto('/');
  await email.fill(SOPHIE);
  await page.getByRole('button', { name: 'Pas de compte? Inscrivez-vous' }).click();
  await email.fill('new@velmaro.test');
  // The app must ask for an update only at its next start, not while it is in use.
  await marketplace.control('PATCH', '/settings', { mobile_versions: { android: '1.55.0', ios: '1.55.0' } });
  await context.setOffline(true);
  await expect(page.getByText('Merci de vous connecter et de réessayer.')).toBeVisible();
  // Going back under the notice must not leave the screen, as the address typed last is still
  // expected once the network returns.
  await page.goBack();
  await context.setOffline(false);
  await expect(email).toHaveValue('new@velmaro.test');
  // Now the same step works and leads to the sign-in form, which has kept its own value.
  await page.goBack();
  await expect(email).toHaveValue(SOPHIE);
});

test('an outdated version shows nothing but a button to update it', async ({ page, marketplace }) => {
  await marketplace.control('PATCH', '/settings', { mobile_versions: { android: '1.55.0', ios: '1.54.0' } });
  await page.goto('/');
  await expect(page.getByText('Une nouvelle version est disponible ! 😌')).toBeVisible();
  // A list with one text also proves that there is no other button.
  await expect(page.getByRole('button')).toHaveText(['Je mets l’application à jour']);
});

test('an unreachable server does not show the maintenance screen', async ({ page }) => {
  await page.route(/\/api\/v1\//, (route) => route.abort());
  // Lets the page itself load, but fails background requests for "/" just as those to the API.
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => (route.request().isNavigationRequest() ? route.continue() : route.abort()),
  );
  await page.goto('/');
  await expect(page.getByLabel('Adresse e-mail')).toBeVisible();
});

/** Simulates that the user leaves the page and returns to it. */
async function comeBackToForeground(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      // `visibilityState` is read-only, so a property on the document itself hides the inherited
      // one. It must be configurable, or the second round could not define it again.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    }, state);
  }
}
