import type { Locator, Page } from '@playwright/test';
import { openGallery } from './gallery';
import { expect, test } from './marketplace';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const chosenDays = (page: Page) => page.getByRole('button', { pressed: true });

/** Asserts that the dates fit into their field on a narrow screen, as they must with large letters. */
async function expectNotToOverflow(page: Page, field: Locator) {
  const size = page.viewportSize()!;
  await page.setViewportSize({ ...size, width: 240 });
  const getEnd = (element: Element) => element.getBoundingClientRect().right;
  const lastDay = field.getByText(/^\d/).last();
  expect(await lastDay.evaluate(getEnd)).toBeLessThan(await field.evaluate(getEnd));
  await page.setViewportSize(size);
}

/** Times at which the local day differs from the day in UTC. */
for (const [timezoneId, now] of [
  ['Europe/Paris', '2031-03-29T23:30:00Z'],
  ['America/Montreal', '2031-03-31T02:30:00Z'],
] as const) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('two presses choose a range over the end of a month, and a third one starts a new range', async ({
      page,
      marketplace,
    }) => {
      await openGallery(page, marketplace, 'Dates');
      await page.clock.setFixedTime(now);
      await button(page, 'Dates : JJ/MM/AAAA').click();
      await expect(page.getByRole('dialog', { name: 'Dates' })).toBeVisible();
      await expect(page.getByRole('heading', { name: 'Mars 2031' })).toBeInViewport();
      await expect(button(page, 'Mois précédent')).toBeDisabled();
      await expect(button(page, 'samedi 29 mars 2031')).toBeDisabled();

      await button(page, 'dimanche 30 mars 2031').click();
      await button(page, 'Mois suivant').click();
      await button(page, 'mercredi 2 avril 2031').click();
      await expect(page.getByTestId('range')).toHaveText('{"start":"2031-03-30","end":"2031-04-02"}');
      await expect(chosenDays(page)).toHaveText(['1', '2']);
      await button(page, 'Mois précédent').click();
      await expect(chosenDays(page)).toHaveText(['30', '31']);

      await button(page, 'Valider').click();
      const field = button(page, 'Dates : 30 mars 2031 – 2 avril 2031');
      await expectNotToOverflow(page, field);
      await field.click();
      await button(page, 'lundi 31 mars 2031').click();
      await expect(page.getByTestId('range')).toHaveText('{"start":"2031-03-31","end":"2031-03-31"}');
      await button(page, 'Supprimer').click();
      await expect(button(page, 'Dates : JJ/MM/AAAA')).toBeVisible();
    });
  });
}
