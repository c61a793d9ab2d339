import type { Page } from '@playwright/test';
import { openGallery } from './gallery';
import { expect, type Marketplace, test } from './marketplace';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** The smallest picture. */
const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

async function openFields(page: Page, marketplace: Marketplace, state = 'empty') {
  await openGallery(page, marketplace, 'Forms');
  await page.getByRole('button', { name: `Fields, ${state}` }).click();
}

test('a refused form shows its first field in error, which keeps the keyboard away', async ({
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

test('a phone number is typed for its country, and pasted from anywhere', async ({ page, marketplace }) => {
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

test('a mistyped digit is corrected where it stands', async ({ page, marketplace }) => {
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

test('a birth date may be typed with its slashes, and is told when it is none', async ({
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

test('a new password is told one thing at a time', async ({ page, marketplace }) => {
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

test('choices are made by finger and by key, once for each press', async ({ page, marketplace }) => {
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

test('a date that is only looked at stays empty', async ({ page, marketplace }) => {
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

test('pictures are taken when their size is right, and a refusal says why', async ({ page, marketplace }) => {
  await openFields(page, marketplace, 'error');
  const missing = page.getByText('Au moins un élément doit être selectionné');
  await expect(missing).toBeVisible();

  const pick = async (bytes: number) => {
    await page.getByRole('button', { name: 'Ajouter une photo' }).click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Choisir depuis ma galerie' }).click();
    const buffer = Buffer.concat([PIXEL, Buffer.alloc(bytes - PIXEL.length)]);
    await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
  };

  await pick(31_999);
  await expect(page.getByText('la taille minimum autorisée est de 32 Ko')).toBeVisible();
  await expect(missing).toBeVisible();
  await pick(32_000);
  await expect(missing).toBeHidden();

  await page.getByRole('button', { name: 'Photo ajoutée' }).click();
  await page.getByRole('button', { name: 'Supprimer cette image' }).click();
  await expect(missing).toBeVisible();
});

test('a card is chosen by finger or key, and then leaves both to the field in it', async ({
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
