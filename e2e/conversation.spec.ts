import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';

/** The conversation about Sophie's guitar, which Karim carries. */
const GUITAR = '/conversation/1010/5008';
/** The conversation about Nadia's piano, with 500 messages. */
const PIANO = '/conversation/1102/5113';
const MESSAGES = '/api/v1/rides/*/conversations/*/messages';

const getField = (page: Page) => page.getByRole('textbox', { name: 'Écrire un message' });

async function write(page: Page, text: string) {
  await getField(page).fill(text);
  await page.getByRole('button', { name: 'Envoyer' }).click();
}

/**
 * The messages on screen, from top to bottom. Reads all in one call, because a message moves to another element once it
 * is sent.
 */
const readMessages = (page: Page, pattern: RegExp) =>
  page.evaluate(
    (isMeant) =>
      [...document.querySelectorAll('[data-testid=conversation] [dir=auto]')]
        .filter(({ textContent }) => isMeant.test(textContent ?? ''))
        .sort((one, other) => one.getBoundingClientRect().top - other.getBoundingClientRect().top)
        .map(({ textContent }) => textContent),
    pattern,
  );

test('two people exchange messages, and the sender sees when one was read', async ({ marketplace }) => {
  const sophie = await marketplace.openAs('sophie@velmaro.test', GUITAR);
  const karim = await marketplace.openAs('karim@velmaro.test', GUITAR);
  await expect(karim.getByText('Petite question : il y a un ascenseur ?')).toBeVisible();

  await write(sophie, 'Oui, à gauche.');
  await expect(karim.getByText('Oui, à gauche.')).toBeInViewport();
  await write(karim, 'Merci !');
  await expect(sophie.getByText('Merci !')).toBeInViewport();

  await sophie.getByText('Oui, à gauche.').click();
  await expect(sophie.getByText(/^Envoyé à \d\d:\d\d - Vu$/)).toBeVisible();
  await sophie.getByText('Merci !').click();
  await expect(sophie.getByText(/^Reçu à \d\d:\d\d$/)).toBeVisible();
});

test('messages sent quickly one after the other show at once, and arrive in order and only once', async ({
  marketplace,
}) => {
  const sophie = await marketplace.openAs('sophie@velmaro.test', GUITAR);
  const karim = await marketplace.openAs('karim@velmaro.test', GUITAR);
  await expect(getField(karim)).toBeVisible();
  await marketplace.control('POST', '/answers', { method: 'POST', path: MESSAGES, delay_ms: 700 });

  const texts = ['un 1', 'un 2', 'un 2', 'un 3'];
  for (const text of texts) await write(sophie, text);
  expect(await readMessages(sophie, /^un \d$/)).toEqual(texts);
  await expect.poll(() => readMessages(karim, /^un \d$/)).toEqual(texts);
  expect(await readMessages(sophie, /^un \d$/)).toEqual(texts);
});

test('a list of 500 messages opens at the newest, and keeps its scroll position when another one arrives', async ({
  marketplace,
}) => {
  const nadia = await marketplace.openAs('nadia@velmaro.test', PIANO);
  const newest = nadia.getByText('Très bien. Combien de marches jusqu’à la rue ?').first();
  await expect(newest).toBeInViewport();

  await nadia.mouse.move(195, 400);
  await nadia.mouse.wheel(0, -3000);
  await expect(newest).not.toBeInViewport();
  const inSight = nadia.getByText(/^Petite question/).first();
  const getPlace = async () => (await inSight.boundingBox())?.y;
  const place = (await getPlace()) ?? NaN;
  const benoit = await marketplace.openAs('benoit@velmaro.test', PIANO);
  await write(benoit, 'Je suis en bas !');
  await expect(nadia.getByText('Je suis en bas !')).toBeAttached();
  expect(await getPlace()).toBeCloseTo(place, -1);

  // Sending a message scrolls to the newest one.
  await write(nadia, 'J’arrive.');
  await expect(nadia.getByText('J’arrive.')).toBeInViewport();
  await expect(nadia.getByText('Je suis en bas !')).toBeInViewport();
});

test('a message that could not be sent comes back into the text field', async ({ marketplace }) => {
  const page = await marketplace.openAs('sophie@velmaro.test', GUITAR);
  const refuse = (answer: object) =>
    marketplace.control('POST', '/answers', { method: 'POST', path: MESSAGES, ...answer });

  await expect(getField(page)).toBeVisible();
  await refuse({ status: 422, body: { error: 'Message refusé.' } });
  await write(page, 'Bonjour');
  await expect(page.getByText('Message refusé.')).toBeVisible();
  await expect(getField(page)).toHaveValue('Bonjour');

  // Browsers retry dropped requests, so drop all of them.
  await refuse({ drop: true, times: 100 });
  await page.getByRole('button', { name: 'Envoyer' }).click();
  await expect(page.getByText("Une erreur s'est produite")).toBeVisible();
  await expect(getField(page)).toHaveValue('Bonjour');
  await marketplace.control('DELETE', '/answers');

  await page.getByRole('button', { name: 'Envoyer' }).click();
  await expect(page.getByText('Bonjour', { exact: true })).toBeInViewport();
  await expect(getField(page)).toHaveValue('');
});

test('an unsent text is still in the field after the user has left the conversation', async ({
  marketplace,
}) => {
  const page = await marketplace.openAs('sophie@velmaro.test', '/conversations-list');
  const open = () => page.getByRole('button', { name: /Guitare folk de / }).click();
  await open();
  // Tab and Enter press the send button, and the focus returns to the field.
  await getField(page).focus();
  await page.keyboard.type('Première.');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  // The list of conversations is mounted below and shows the same text: search only the conversation.
  await expect(page.getByTestId('conversation').getByText('Première.')).toBeInViewport();
  await page.keyboard.type('Et puis');

  await page.getByRole('button', { name: 'Plus d’actions' }).click();
  await page.getByRole('button', { name: "Détails de l'annonce" }).click();
  await expect(page).toHaveURL(/\/ride\//);
  await page.goBack();
  await expect(getField(page)).toHaveValue('Et puis');
  await page.goBack();
  await open();
  await expect(getField(page)).toHaveValue('Et puis');
});

test('a failed report shows an error and can be sent again', async ({ marketplace }) => {
  const page = await marketplace.openAs('sophie@velmaro.test', GUITAR);
  await marketplace.control('POST', '/answers', {
    method: 'POST',
    path: '/api/v1/rides/*/conversations/*/report',
    status: 422,
    body: { error: 'Signalement impossible.' },
  });
  await page.getByRole('button', { name: 'Plus d’actions' }).click();
  await page.getByRole('button', { name: 'Signaler cette conversation' }).click();
  const report = page.getByRole('dialog').last().getByRole('button', { name: 'Signaler cette conversation' });
  await report.click();
  await expect(page.getByText('Signalement impossible.')).toBeVisible();
  await report.click();
  await expect(page.getByText(/^Cette conversation a signalée/)).toBeVisible();
  await expect(report).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^Profil de/ })).toBeVisible();
});
