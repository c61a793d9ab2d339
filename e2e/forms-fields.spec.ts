import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { openGallery } from './gallery';
import { expect, type Marketplace, test } from './marketplace';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** A PNG image of one pixel. */
const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

async function openFields(page: Page, marketplace: Marketplace, state = 'empty') {
  await openGallery(page, marketplace, 'Forms');
  await page.getByRole('button', { name: `Fields, ${state}` }).click();
}

test('an invalid form scrolls to its first error without focusing it, which would open the keyboard', async ({
  page,
  marketplace,
}) => {
  await openFields(page, marketplace, 'filled');
  await field(page, 'Nom').fill('');
  await page.getByRole('button', { name: 'Envoyer' }).click();
  await expect(field(page, 'Nom')).toBeInViewport();
  await expect(page.getByText('Ce champ est requis')).toBeInViewport();
  await expect(field(page, 'Nom')).not.toBeFocused();
});

test('a phone number is formatted for the chosen country, and a pasted one changes the country', async ({
  page,
  marketplace,
}) => {
  await openFields(page, marketplace);
  const phone = field(page, 'Numéro de téléphone');
  const country = (name: string) => page.getByRole('button', { name });

  await country('France (+33)').click();
  await page.getByRole('radio', { name: 'Belgium (België) (+32)' }).click();
  await expect(page.getByRole('radio', { name: 'Belgium (België) (+32)' })).toBeChecked();
  await page.keyboard.press('Escape');
  await phone.pressSequentially('0470123456');
  await expect(phone).toHaveValue('0470 12 34 56');

  for (const text of ['+33612345678', '06 12 34 56 78']) {
    await phone.fill(text);
    await expect(phone).toHaveValue('06 12 34 56 78');
    await expect(country('France (+33)')).toBeVisible();
  }
});

test('replacing a digit in a formatted number keeps the caret in place', async ({ page, marketplace }) => {
  await openFields(page, marketplace, 'filled');
  for (const [name, corrected] of [
    ['Numéro de téléphone', '06 92 34 56 78'],
    ['Date de naissance', '10/95/1990'],
    ['Numéro de carte', '4111 9111 1111 1111'],
  ] as const) {
    const input = field(page, name);
    const place = corrected.indexOf('9') + 1;
    await input.focus();
    await input.evaluate(
      (element: HTMLInputElement, caret) => element.setSelectionRange(caret, caret),
      place,
    );
    await input.press('Backspace');
    await input.press('9');
    await expect(input).toHaveValue(corrected);
  }
});

test('a birth date can be typed with slashes, and shows an error if it does not exist', async ({
  page,
  marketplace,
}) => {
  await openFields(page, marketplace, 'empty');
  const birthDate = field(page, 'Date de naissance');
  await birthDate.pressSequentially('1/5/1990');
  await expect(birthDate).toHaveValue('1/5/1990');
  await page.getByRole('button', { name: 'Envoyer' }).click();
  const invalidDate = page.getByText('Date non valide');
  await expect(page.getByText('Ce champ est requis').first()).toBeVisible();
  await expect(invalidDate).toBeHidden();
  await birthDate.fill('31/02/1990');
  await page.getByRole('button', { name: 'Envoyer' }).click();
  await expect(invalidDate).toBeVisible();
});

test('an invalid new password shows one error at a time', async ({ page, marketplace }) => {
  await openFields(page, marketplace, 'filled');
  const password = field(page, 'Mot de passe');
  for (const [text, message] of [
    ['', 'Ce champ est requis'],
    ['Aa1!', 'Doit faire au moins 8 caractères'],
    ['velmaro1!', 'Doit contenir au moins une lettre majuscule'],
    ['VELMARO1!', 'Doit contenir au moins une lettre minuscule'],
    ['Velmaro!!', 'Doit contenir au moins un chiffre'],
    ['Velmaro11', 'Doit contenir au moins un caractère spécial'],
  ] as const) {
    await password.fill(text);
    await page.getByRole('button', { name: 'Envoyer' }).click();
    await expect(page.getByText(message)).toBeVisible();
  }
});

test('pickers, radio buttons, switches and sliders can be used by click and by key', async ({
  page,
  marketplace,
}) => {
  await openFields(page, marketplace);
  await page.getByRole('button', { name: 'Pays', exact: true }).click();
  await page.getByRole('dialog', { name: 'Pays' }).getByRole('radio', { name: 'Belgium (België)' }).click();
  await expect(page.getByRole('button', { name: 'Pays :' })).toContainText('Belgium (België)');
  await expect(page.getByRole('radio', { name: 'Belgium (België)' })).toHaveCount(0);

  await page.getByRole('radio', { name: 'Madame' }).click();
  await expect(page.getByRole('radio', { name: 'Madame' })).toBeChecked();
  await page.getByText('J’accepte les conditions').click();
  await expect(page.getByRole('checkbox')).toBeChecked();
  await page.getByRole('switch').press('Space');
  await expect(page.getByText('Avec de l’aide')).toBeVisible();

  await page.getByRole('slider', { name: 'Rayon' }).focus();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('slider', { name: 'Rayon' })).toHaveValue('11');
});

test('closing the date picker without confirming leaves the date empty', async ({ page, marketplace }) => {
  await openFields(page, marketplace);
  const date = page.getByRole('button', { name: /^Date d'enlèvement/ });
  await date.click();
  await expect(page.getByRole('button', { name: 'Valider' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Valider' })).toHaveCount(0);
  await expect(date).toHaveAccessibleName("Date d'enlèvement");

  await date.click();
  await page.getByRole('dialog').getByLabel("Date d'enlèvement").fill('2090-01-15');
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(date).toHaveAccessibleName(/15\/01\/2090/);
  await date.click();
  await page.getByRole('button', { name: 'Supprimer' }).click();
  await expect(date).toHaveAccessibleName("Date d'enlèvement");
});

test('a photo that is too small is refused with a message, a larger one is added', async ({
  page,
  marketplace,
}) => {
  await openFields(page, marketplace, 'error');
  const missing = page.getByText('Au moins un élément doit être selectionné');
  await expect(missing).toBeVisible();

  const pick = async (buffer: Buffer) => {
    await page.getByRole('button', { name: 'Ajouter une photo' }).click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Choisir depuis ma galerie' }).click();
    await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
  };

  await pick(PIXEL);
  await expect(page.getByText('la taille minimum autorisée est de 32 Ko')).toBeVisible();
  await expect(missing).toBeVisible();
  await pick(readFileSync('docs/app.png'));
  await expect(missing).toBeHidden();

  await page.getByRole('button', { name: 'Photo ajoutée' }).click();
  await page.getByRole('button', { name: 'Supprimer cette image' }).click();
  await expect(missing).toBeVisible();
});

test('a selectable card can be chosen by click or key, and the text field in it still works', async ({
  page,
  marketplace,
}) => {
  await openGallery(page, marketplace, 'Cards');
  const card = page.getByRole('radio', { name: 'Title text' });
  await card.first().click();
  await expect(card.first()).toBeChecked();
  await field(page, 'Field').click();
  await page.keyboard.type('Jean Petit');
  await expect(field(page, 'Field')).toHaveValue('Jean Petit');

  await card.last().press(' ');
  await expect(card.last()).toBeChecked();
});
