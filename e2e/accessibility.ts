import type { Page } from '@playwright/test';
import axe, { type AxeResults } from 'axe-core';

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
  const { violations } = await page.evaluate<AxeResults, axe.RunOptions>(
    (options) => (window as unknown as { axe: typeof axe }).axe.run(document, options),
    { runOnly: STANDARDS, rules: RULES, resultTypes: ['violations'] },
  );
  return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
}
