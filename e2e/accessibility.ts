import type { Page } from '@playwright/test';
import axe from 'axe-core';

/** The theme decides about colours, phones know no landmarks, and a placeholder that can be seen is no name. */
const RULES = {
  'color-contrast': { enabled: false },
  'label-content-name-mismatch': { enabled: false },
  region: { enabled: false },
  'landmark-one-main': { enabled: false },
};

const STANDARDS = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** What stands on the page that some people cannot read or reach, in words. */
export async function findBarriers(page: Page): Promise<string[]> {
  await page.evaluate(axe.source);
  return page.evaluate<string[], axe.RunOptions>(
    async (options) => {
      const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(document, options);
      // What no finger touches may be small: the names over a map's pins are there for keys and screen readers.
      const isTouched = ({ element }: axe.NodeResult) =>
        element && getComputedStyle(element).pointerEvents !== 'none';
      return violations.flatMap(({ id, help, nodes }) =>
        nodes.filter((node) => id !== 'target-size' || isTouched(node)).map(({ html }) => `${help}: ${html}`),
      );
    },
    { runOnly: STANDARDS, rules: RULES, resultTypes: ['violations'], elementRef: true },
  );
}

/** Texts that stand outside a text element: browsers draw them, phones end the app. */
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
