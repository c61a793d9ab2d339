import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';

const OBJECTS = 10;
const DIGITS = '250';
/** The number of key presses to leave out, during which the browser still compiles code. */
const WARM_UP = 10;
const VISITS = 10;

const ROUTE_IS_SEEN = `[...document.querySelectorAll('[role=radio]')].some(
  (choice) => choice.textContent === 'Je suis expéditeur' && choice.checkVisibility({ visibilityProperty: true }),
)`;

const INPUT_HAS_FOCUS = `(async () => {
  while (document.activeElement?.tagName !== 'INPUT') await new Promise(requestAnimationFrame);
})()`;

/** Typing in a publishing step with ten objects, and going to the next step. */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url, 'sophie@velmaro.test');
  await page.press('tab', 'Publier');
  await page.press('button', 'Suivant');
  for (let count = 1; count <= OBJECTS; count += 1) {
    if (count > 1) await page.press('button', 'Ajouter un nouvel objet');
    await page.press('button', "Nom d'objet : Guitare, fauteuil, scooter...");
    await page.evaluate(INPUT_HAS_FOCUS);
    await page.command('Input.insertText', { text: 'Commode' });
    await page.press('button', 'Commode');
  }
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const keyTimes = [];
  for (let index = 0; index < OBJECTS; index += 1) {
    await page.evaluate(`document.querySelectorAll('[aria-label="Quantité"]')[${index}].focus()`);
    for (const digit of DIGITS) keyTimes.push(await page.timeKey(digit));
  }
  const stepTimes = [];
  for (let visit = 0; visit < VISITS; visit += 1) {
    stepTimes.push(await page.timePress('button', 'Suivant', ROUTE_IS_SEEN));
    await page.press('button', 'Retour');
  }
  await page.close();

  const warmKeyTimes = keyTimes.slice(WARM_UP);
  return [
    `Key to its digit in a step of ${OBJECTS} objects, processor slowed ${SLOW_DOWN} times: ` +
      `${median(warmKeyTimes).toFixed(1)} ms, ${Math.round(Math.max(...warmKeyTimes))} ms at worst (aim 16)`,
    `Press on "Suivant" to the next step, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(stepTimes))} ms, ${Math.round(Math.max(...stepTimes))} ms at worst (aim 100)`,
  ];
}
