import { median, SLOW_DOWN } from '../figures.mjs';
import { openSignedInPage } from '../page.mjs';
import { describeFrames, scrollList, scrollPlainTexts } from '../scrolling.mjs';

const MESSAGES = 10;

/** Sending a message in a conversation of 500 messages, and scrolling them. */
export default async function measure({ browser, url }) {
  const page = await openSignedInPage(browser, url, 'nadia@velmaro.test');
  await page.command('Page.navigate', { url: `${url}/conversation/1102/5113` });
  await page.evaluate(`(async () => {
    while (!document.querySelector('[data-testid=conversation]')) await new Promise((resolve) => setTimeout(resolve, 50));
    await new Promise((resolve) => setTimeout(resolve, 3000));
  })()`);
  await page.command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  const times = [];
  for (let message = 0; message < MESSAGES; message += 1) times.push(await send(page, `Message ${message}.`));
  const messages = await scrollList(page, '[data-testid=conversation]');
  await page.command('Page.navigate', { url });
  const texts = await scrollPlainTexts(page);
  await page.close();

  return [
    `Press on "Envoyer" to the message on screen, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(times))} ms, ${Math.round(Math.max(...times))} ms at worst (aim 50)`,
    `Scrolling ${MESSAGES + 500} messages from the newest to the oldest, processor slowed ${SLOW_DOWN} times, frames in time: ` +
      `${describeFrames(messages)} (aim 95 %), ${describeFrames(texts)} of 1,000 plain texts`,
  ];
}

async function send({ evaluate, timePress }, text) {
  await evaluate(`(async () => {
    const field = document.querySelector('textarea');
    Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value').set.call(field, '${text}');
    field.dispatchEvent(new Event('input', { bubbles: true }));
    await new Promise((resolve) => setTimeout(resolve, 1000));
  })()`);
  return timePress(
    'button',
    'Envoyer',
    `[...document.querySelectorAll('[dir=auto]')].some(({ textContent }) => textContent === '${text}')`,
  );
}
