import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox/main';
import { findBarriers, findLooseTexts } from './accessibility';

export const PASSWORD = 'Velmaro1!';

interface SentRequest {
  query: Record<string, string>;
  method: string;
  body: Record<string, unknown>;
}

/** What a test may do to the marketplace behind the app. */
export interface Marketplace {
  url: string;
  control(method: 'POST' | 'PATCH' | 'DELETE', path: string, body?: object): Promise<void>;
  /** What the app has sent to the path, oldest first; a star stands for one of its segments. */
  getRequests(path: string): Promise<SentRequest[]>;
  /** Starts a page as somebody who has signed in before. */
  signIn(page: Page, email: string): Promise<void>;
  /** Another person with a browser of their own; without an address, somebody new. */
  openAs(email: string | null, path: string): Promise<Page>;
}

interface WorkerFixtures {
  sandboxUrl: string;
}

const hurry = (page: Page) => page.addInitScript(() => localStorage.setItem('waiting-time-factor', '0.05'));

/** A test with a marketplace of its own, as new, and a browser that does not wait as long as people do. */
export const test = base.extend<{ marketplace: Marketplace }, WorkerFixtures>({
  sandboxUrl: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads the names of what a fixture needs from here
    async ({}, use) => {
      const sandbox = await startSandbox({
        port: 0,
        app: process.env.VELMARO_WEB ?? 'dist/web',
        quiet: true,
      });
      await use(sandbox.url);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ sandboxUrl }, use) => use(sandboxUrl),
  page: async ({ page }, use, test) => {
    await hurry(page);
    await use(page);
    // Every screen that a test ends on is one that everybody can use, once it has loaded, and that phones can draw.
    if (test.status === test.expectedStatus && !page.isClosed()) {
      await expect.poll(() => findBarriers(page)).toEqual([]);
      expect(await findLooseTexts(page)).toEqual([]);
    }
  },
  marketplace: [
    async ({ sandboxUrl, browser }, use) => {
      const send = async (method: string, path: string, body: object = {}) => {
        const response = await fetch(`${sandboxUrl}/sandbox${path}`, {
          method,
          headers: { 'content-type': 'application/json' },
          body: JSON.stringify(body),
        });
        if (!response.ok) throw new Error(`${method} ${path}: ${response.status} ${await response.text()}`);
        return response.json();
      };
      await send('POST', '/reset');
      const signIn = async (page: Page, email: string) => {
        const { headers, user } = await send('POST', '/sessions', { email });
        const secrets = {
          accessToken: headers['access-token'],
          client: headers.client,
          expiry: headers.expiry,
          uid: headers.uid,
        };
        const record = JSON.stringify({ state: { profile: user, secrets }, version: 0 });
        // Once: what the page itself stores later must survive its reloads.
        await page.addInitScript((stored) => {
          if (!localStorage.getItem('application-state')) localStorage.setItem('application-state', stored);
        }, record);
      };
      const contexts: BrowserContext[] = [];
      await use({
        url: sandboxUrl,
        control: async (method, path, body) => void (await send(method, path, body)),
        getRequests: async (path) => (await fetch(`${sandboxUrl}/sandbox/requests?path=${path}`)).json(),
        signIn,
        openAs: async (email, path) => {
          const context = await browser.newContext({ baseURL: sandboxUrl });
          contexts.push(context);
          const page = await context.newPage();
          await hurry(page);
          if (email) await signIn(page, email);
          await page.goto(path);
          // A browser's first page starts slowly.
          await page.getByRole('button').first().waitFor();
          return page;
        },
      });
      await Promise.all(contexts.map((context) => context.close()));
    },
    // Each test finds the marketplace as new, whether it speaks to it or not.
    { auto: true },
  ],
});

/** The server does its work, and its answers never arrive. */
export async function loseAnswers(page: Page, address: string): Promise<void> {
  await page.route(address, async (route) => {
    await route.fetch();
    await route.abort();
  });
}

export { expect };
