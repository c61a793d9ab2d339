import type { Page } from '@playwright/test';
import { expect, type Marketplace, PASSWORD } from './marketplace';

export const EMAIL = 'camille.durand@velmaro.test';
export const PHONE = '0612349999';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
/** Skips the busy button of the previous step, which is still on screen during the transition. */
export const next = (page: Page) =>
  button(page, 'Suivant').and(page.locator(':not([aria-busy=true])')).click();
export const goBack = (page: Page) => button(page, 'Retour').last().click();
export const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click();

export async function repeat(times: number, act: () => Promise<void>) {
  for (let count = 0; count < times; count += 1) await act();
}

export async function startRegistration(page: Page) {
  await page.goto('/');
  await button(page, 'Pas de compte? Inscrivez-vous').click();
}

export async function acceptTerms(page: Page) {
  // Click the box, because the label contains a link to the terms.
  await page
    .getByRole('checkbox', { name: "J'accepte les conditions" })
    .click({ position: { x: 10, y: 10 } });
}

export async function leaveEmailStep(page: Page, email = EMAIL) {
  await field(page, 'Adresse e-mail').fill(email);
  await acceptTerms(page);
  await button(page, "Je m'inscris").click();
}

export type Role = readonly [kind: 'Expéditeur' | 'Transporteur', status: 'Particulier' | 'Professionnel'];

export async function chooseRole(page: Page, [kind, status]: Role) {
  await choose(page, kind);
  await next(page);
  await choose(page, status);
  await next(page);
}

export async function fillInIdentity(page: Page, firstName = 'Camille', lastName = 'Durand') {
  await choose(page, 'Madame');
  await field(page, 'Prénom').fill(firstName);
  await field(page, 'Nom').fill(lastName);
  await field(page, 'Date de naissance').fill('10051990');
}

export async function fillInPasswords(page: Page, password = PASSWORD, confirmation = password) {
  await field(page, 'Mot de passe').fill(password);
  await field(page, 'Confirmation de mot de passe').fill(confirmation);
}

/** Registers until the account exists, and stops at the step for the phone number. */
export async function makeAccount(page: Page) {
  await startRegistration(page);
  await leaveEmailStep(page);
  await chooseRole(page, ['Expéditeur', 'Particulier']);
  await fillInIdentity(page);
  await fillInPasswords(page);
  await next(page);
  await expect(field(page, 'Numéro de téléphone')).toBeVisible();
}

export async function askForCode(page: Page, phone = PHONE) {
  await field(page, 'Numéro de téléphone').fill(phone);
  await next(page);
}

export async function fillInCode(page: Page, marketplace: Marketplace, email = EMAIL) {
  await expect(field(page, 'Code de vérification')).toBeVisible();
  const message = await fetch(`${marketplace.url}/sandbox/sms?email=${encodeURIComponent(email)}`);
  await field(page, 'Code de vérification').fill((await message.json()).code);
}

export async function enterCode(page: Page, marketplace: Marketplace, email = EMAIL) {
  await fillInCode(page, marketplace, email);
  await button(page, 'Valider').click();
}

export async function countRequests(marketplace: Marketplace, method: string, path: string) {
  const requests = await marketplace.getRequests(`/api/v1${path}`);
  return requests.filter((request) => request.method === method).length;
}
