import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';
import {
  acceptTerms,
  askForCode,
  button,
  choose,
  enterCode,
  field,
  next,
  startRegistration,
} from './registration';

async function signInWith(page: Page, service: string, choice: string) {
  const opened = page.waitForEvent('popup');
  await button(page, `Continuer avec ${service}`).click();
  await (await opened).getByRole('button', { name: choice }).click();
}

for (const service of ['Facebook', 'Apple', 'Google']) {
  test(`${service} sign-in can be cancelled, registers a new user, and signs them in again later`, async ({
    page,
    marketplace,
  }) => {
    await page.goto('/');
    await signInWith(page, service, 'Annuler');
    await expect(button(page, 'Connexion')).toBeVisible();
    await expect(page.getByRole('alert')).toHaveCount(0);

    await startRegistration(page);
    await field(page, 'Adresse e-mail').fill('typed@velmaro.test');
    await signInWith(page, service, 'Créer un nouveau compte');
    await expect(page.getByText(`Continuer avec ${service}`)).toBeVisible();
    await expect(field(page, 'Adresse e-mail')).not.toBeEditable();
    const email = await field(page, 'Adresse e-mail').inputValue();
    expect(email).toMatch(/^camille\d+@velmaro.test$/);
    await acceptTerms(page);
    await button(page, "Je m'inscris").click();
    // Test both ways: the user chooses here whether they send or carry, or the app asks once the account exists.
    const isRoleChosen = service === 'Google';
    if (isRoleChosen) await choose(page, 'Transporteur');
    await next(page);
    await expect(page.getByRole('radio', { name: 'Particulier' })).toBeChecked();
    await next(page);
    await choose(page, 'Madame');
    await field(page, 'Date de naissance').fill('10051990');
    await expect(field(page, 'Mot de passe')).toHaveCount(0);
    await next(page);
    await askForCode(page);
    await enterCode(page, marketplace, email);
    await button(page, isRoleChosen ? 'Passer' : 'Co-transporteur').click();
    await expect(page.getByRole('tab', { name: 'Recherche' })).toHaveAttribute('aria-selected', 'true');

    await page.evaluate(() => localStorage.clear());
    await page.goto('/');
    await signInWith(page, service, email);
    await expect(page.getByRole('tab').first()).toBeVisible();
    await expect(button(page, 'Passer')).toHaveCount(0);
  });
}

test('if the profile fails to load after a social sign-in, an error shows and the next try works', async ({
  page,
  marketplace,
}) => {
  await page.goto('/');
  const path = '/api/v1/auth/validate_token';
  await marketplace.control('POST', '/answers', { path, status: 500, body: {}, times: 100 });
  await signInWith(page, 'Google', 'Yanis');
  await expect(page.getByRole('alert')).toHaveText("Une erreur s'est produite 😕");

  await marketplace.control('DELETE', '/answers');
  await signInWith(page, 'Google', 'Yanis');
  await expect(page.getByText('Continuer avec Google')).toBeVisible();
});

test('a user with an unfinished account can go from the registration to the sign-in screen', async ({
  page,
}) => {
  await page.goto('/');
  await signInWith(page, 'Google', 'Yanis');
  await button(page, 'Déjà un compte? Connectez-vous').click();
  await expect(button(page, 'Connexion')).toBeVisible();
});
