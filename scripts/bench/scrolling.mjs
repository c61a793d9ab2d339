import { openGallery } from './page.mjs';

/** The speed of a quick finger: 7,200 points a second. */
const POINTS_PER_FRAME = 120;
/** The longest duration of a frame at 60 frames a second, in milliseconds, with a tolerance for the clock. */
const FRAME = 16.7 + 1;

/** Scrolls the list inside the element from top to end, and returns the duration of each frame. */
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

/** Scrolls 1,000 lines of plain text, to compare with the best that this machine can do. */
export async function scrollPlainTexts(page) {
  await openGallery(page, 'Lists');
  await page.press('radio', 'Texts');
  return scrollList(page, '[data-testid=list]');
}

export function describeFrames(frames) {
  const inTime = frames.filter((duration) => duration <= FRAME).length;
  return `${((100 * inTime) / frames.length).toFixed(1)} %`;
}
