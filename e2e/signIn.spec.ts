/*
 * Signs in through the real form and checks the outcome by the tabs, which differ for senders and
 * carriers. Failures are produced in two ways: the `marketplace` fixture prepares answers of the
 * server, and Playwright's routes cut the connection. Both must be set up before the form is
 * submitted. After an error the tests submit again without filling in the form, so they also prove
 * that its values were kept.
 */
import type { Page } from '@playwright/test';
import { expect, PASSWORD, test } from './marketplace';
import { CARRIER_TABS, SENDER_TABS } from './screens';

const submit = (page: Page) => page.getByRole('button', { name: 'Connexion' });

/**
 * Fills in both fields but doesn't submit, so that tests can choose between the button and the
 * keyboard. The fixture's password is used unless a test passes another.
 */
async function fillIn(page: Page, email: string, password = PASSWORD) {
  await page.getByLabel('Adresse e-mail').fill(email);
  await page.getByRole('textbox', { name: 'Mot de passe' }).fill(password);
}

/**
 * Compares the full list, so a missing, additional or misplaced tab fails too.
 */
async function expectTabs(page: Page, names: string[]) {
  await expect(page.getByRole('tab')).toHaveText(names);
}

// Defines one test for each role. `as const` makes the lists of tabs read-only, hence the copies
// passed to `expectTabs`.
for (const [email, tabs] of [
  ['sophie@velmaro.test', SENDER_TABS],
  ['karim@velmaro.test', CARRIER_TABS],
] as const) {
  test(`${email} signs in, gets the tabs of their role and stays signed in after a reload`, async ({
    page,
  }) => {
    await page.goto('/');
    await expect(submit(page)).toBeDisabled();
    await fillIn(page, email);
    await submit(page).click();
    await expectTabs(page, [...tabs]);

    const seen: string[] = [];
    // The function must be exposed and the script added before the reload, since both take effect
    // in the document that loads next.
    await page.exposeFunction('see', (text: string) => seen.push(text));
    await page.addInitScript(() => {
      const see = (window as unknown as { see: (text: string) => void }).see;
      // Records the text of the page after its changes. A sign-in screen that shows only for a
      // moment is caught this way, while a check at the end would miss it.
      new MutationObserver(() => see(document.body?.textContent ?? '')).observe(document, {
        childList: true,
        subtree: true,
      });
    });
    await page.reload();
    await expectTabs(page, [...tabs]);
    expect(seen.filter((text) => text.includes('Connexion'))).toEqual([]);
  });
}

test('a wrong password shows an error with a link to the registration, and the values stay', async ({
  page,
}) => {
  await page.goto('/');
  await fillIn(page, 'sophie@velmaro.test', 'wrong');
  await submit(page).click();

  await expect(page.getByRole('alert')).toHaveText(
    "Mot de passe ou identifiant invalide. Si vous n'avez pas encore de compte inscrivez-vous",
  );
  await expect(page.getByLabel('Adresse e-mail')).toHaveValue('sophie@velmaro.test');
  await expect(submit(page)).toBeEnabled();
  // Pressed by keyboard, which requires the link inside the message to be focusable.
  await page.getByRole('link', { name: 'inscrivez-vous' }).press('Enter');
  await expect(page.getByRole('button', { name: "Je m'inscris" })).toBeVisible();
});

test('a malformed address is marked under its field and nothing is sent', async ({ page, marketplace }) => {
  await page.goto('/');
  await fillIn(page, 'sophie');
  await submit(page).click();
  await expect(page.getByText('Adresse e-\u2060mail invalide.')).toBeVisible();
  // The message is already visible here, so the submission has been handled and the empty list is
  // meaningful.
  expect(await marketplace.getRequests('/api/v1/auth/sign_in')).toEqual([]);
});

// The error texts must differ from the one for a wrong password, or users would doubt correct
// values. The last case has a body that can't be parsed.
for (const [what, answer, message] of [
  ['a busy server', { status: 429, body: {} }, 'Veuillez réessayer dans quelques secondes.'],
  ['a broken server', { status: 500, body: {} }, "Une erreur s'est produite 😕"],
  ['an answer that is not JSON', { status: 502, body: '<html>' }, "Une erreur s'est produite 😕"],
] as const) {
  test(`${what} shows another error than a wrong password, and the next try works`, async ({
    page,
    marketplace,
  }) => {
    // Without `times`, the answer is used once, so the second press below signs in.
    await marketplace.control('POST', '/answers', {
      method: 'POST',
      path: '/api/v1/auth/sign_in',
      ...answer,
    });
    await page.goto('/');
    await fillIn(page, 'sophie@velmaro.test');
    await submit(page).click();
    await expect(page.getByRole('alert')).toHaveText(message);

    await submit(page).click();
    await expectTabs(page, SENDER_TABS);
  });
}

test('a dropped connection shows an error, and the next try works', async ({ page }) => {
  // Cuts off only the first request. The next one reaches the server.
  await page.route('**/auth/sign_in', (route) => route.abort(), { times: 1 });
  await page.goto('/');
  await fillIn(page, 'sophie@velmaro.test');
  await submit(page).click();
  await expect(page.getByRole('alert')).toHaveText("Une erreur s'est produite 😕");

  await submit(page).click();
  await expectTabs(page, SENDER_TABS);
});

test('a double press with a slow server sends one request to sign in', async ({ page, marketplace }) => {
  // The first request stays pending for two seconds while the other presses follow. Five delayed
  // answers keep additional requests slow too, so they would still be counted.
  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/auth/sign_in',
    delay_ms: 2000,
    times: 5,
  });
  await page.goto('/');
  await fillIn(page, 'sophie@velmaro.test');
  // Enter, a double click and Enter again make four attempts, of which one may send a request.
  await page.keyboard.press('Enter');
  await submit(page).dblclick();
  await page.keyboard.press('Enter');
  await expectTabs(page, SENDER_TABS);
  expect(await marketplace.getRequests('/api/v1/auth/sign_in')).toHaveLength(1);
});

test('the user can sign in with the keyboard alone', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Mot de passe oublié' }).press('Enter');
  await expect(page).toHaveURL(/reset-password$/);
  await page.goBack();
  await page.getByLabel('Adresse e-mail').focus();
  await page.keyboard.type('karim@velmaro.test');
  // Enter in the field for the address has to move the focus to the password, because the next
  // text is typed without choosing a field.
  await page.keyboard.press('Enter');
  await page.keyboard.type(PASSWORD);
  await page.keyboard.press('Enter');
  await expectTabs(page, CARRIER_TABS);
});

test('signing in works without `requestIdleCallback`, which Safari lacks', async ({ page }) => {
  // Runs before the app's code, so the app never sees the function.
  await page.addInitScript(() => Reflect.deleteProperty(window, 'requestIdleCallback'));
  await page.goto('/');
  await fillIn(page, 'sophie@velmaro.test');
  await submit(page).click();
  await expectTabs(page, SENDER_TABS);
});

test('social sign-in opens the service’s own page and returns to the app', async ({ page }) => {
  await page.goto('/');
  // The wait begins before the press, or the popup could open unnoticed.
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continuer avec Google' }).click();
  await (await opened).getByText('Yanis').click();
  // This account has not finished its registration.
  await expect(page.getByText('Continuer avec Google')).toBeVisible();
});
