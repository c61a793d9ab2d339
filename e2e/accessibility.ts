import type { Page } from '@playwright/test';
import axe from 'axe-core';

/** Rules that do not apply: the theme defines colours, phones have no landmarks, and placeholders are no labels. */
const RULES = {
  'color-contrast': { enabled: false },
  'label-content-name-mismatch': { enabled: false },
  region: { enabled: false },
  'landmark-one-main': { enabled: false },
};

const STANDARDS = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Checks a page with axe, and returns a text for each accessibility problem. */
export async function findBarriers(page: Page): Promise<string[]> {
  await page.evaluate(axe.source);
  return page.evaluate<string[], axe.RunOptions>(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(document, options);
      // Elements that take no touches may be small, such as a map's buttons for keyboards and screen readers.
      const isTouched = ({ element }: axe.NodeResult) =>
        element && getComputedStyle(element).pointerEvents !== 'none';
      return violations.flatMap(({ id, help, nodes }) =>
        nodes.filter((node) => id !== 'target-size' || isTouched(node)).map(({ html }) => `${help}: ${html}`),
      );
    },
    { runOnly: STANDARDS, rules: RULES, resultTypes: ['violations'], elementRef: true },
  );
}

/** Finds texts outside a `Text` component: browsers render them, but on phones they crash the app. */
export function findLooseTexts(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const texts = document.createTreeWalker(document.getElementById('root')!, NodeFilter.SHOW_TEXT);
    const loose: string[] = [];
    while (texts.nextNode()) {
      const { data, parentElement: parent } = texts.currentNode as Text;
      if (data && !parent?.closest('[dir=auto], svg, style, textarea')) loose.push(data);
    }
    return loose;
  });
}
