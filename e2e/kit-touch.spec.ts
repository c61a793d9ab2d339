import { openGallery } from './gallery';
import { expect, test } from './marketplace';

test('a press slightly beside a small button still presses it', async ({ page, marketplace }) => {
  await openGallery(page, marketplace, 'Dates');
  const arrow = (await page.getByRole('button', { name: 'Retour' }).last().boundingBox())!;
  await page.mouse.click(arrow.x + arrow.width + 10, arrow.y + arrow.height + 10);
  await expect(page.getByRole('button', { name: 'Dates', exact: true })).toBeVisible();
});
