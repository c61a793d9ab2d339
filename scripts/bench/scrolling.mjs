import { openGallery } from './page.mjs';

/** A quick finger: 7,200 points a second. */
const POINTS_PER_FRAME = 120;
/** In milliseconds; one frame at 60 a second, with the clock's own error. */
const FRAME = 16.7 + 1;

/** The durations of all frames on the way from the top to the end of the list inside the element. */
export async function scrollList({ evaluate }, selector) {
  return evaluate(`(async () => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const list = document.querySelector('${selector}');
    const scroller = [list, ...list.querySelectorAll('*')].find(({ scrollHeight, clientHeight }) => scrollHeight > 2 * clientHeight);
    if (scroller.scrollTop > 0) {
      scroller.scrollTop = 0;
      await new Promise((resolve) => setTimeout(resolve, 1000));
    }
    const frames = [];
    let last = await nextFrame();
    while (scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight - 1) {
      scroller.scrollTop += ${POINTS_PER_FRAME};
      const now = await nextFrame();
      frames.push(now - last);
      last = now;
    }
    return frames;
  })()`);
}

/** What the machine can do: the gallery's list of 1,000 lines of text. */
export async function scrollPlainTexts(page) {
  await openGallery(page, 'Lists');
  await page.press('radio', 'Texts');
  return scrollList(page, '[data-testid=list]');
}

export function describeFrames(frames) {
  const inTime = frames.filter((duration) => duration <= FRAME).length;
  return `${((100 * inTime) / frames.length).toFixed(1)} %`;
}
