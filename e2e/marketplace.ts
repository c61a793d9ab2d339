import { type BrowserContext, test as base, expect, type Page, type Route } from '@playwright/test';
import { startSandbox } from '../sandbox/main';
import type { GUITAR } from '../src/testing/seed';
import { findBarriers, findLooseTexts } from './accessibility';

export const PASSWORD = 'Velmaro1!';

interface SentRequest {
  query: Record<string, string>;
  method: string;
  body: Record<string, unknown>;
}

/** The local marketplace server behind the app, with its test controls. */
export interface Marketplace {
  url: string;
  control(method: 'POST' | 'PATCH' | 'DELETE', path: string, body?: object): Promise<void>;
  /** The app's requests to a path, oldest first. `*` stands for one segment of the path. */
  getRequests(path: string): Promise<SentRequest[]>;
  /** Stores a session in the page, so that the app starts signed in. Call it before `page.goto`. */
  signIn(page: Page, email: string): Promise<void>;
  /** Opens the app for another person in a separate browser context. With null, that person is signed out. */
  openAs(email: string | null, path: string): Promise<Page>;
}

interface WorkerFixtures {
  sandboxUrl: string;
}

const shortenPauses = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('waiting-time-factor', '0.05'));

/** Playwright's `test`, with a marketplace that is reset before each test, and with shorter pauses in the app. */
export const test = base.extend<{ marketplace: Marketplace }, WorkerFixtures>({
  sandboxUrl: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads from this pattern which other fixtures are needed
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
    await shortenPauses(page);
    await use(page);
    // Check the last screen of each test for accessibility, and for texts that would crash the app on phones.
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
        // This script also runs at reloads, and must not overwrite what the app has stored since.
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
          await shortenPauses(page);
          if (email) await signIn(page, email);
          await page.goto(path);
          // Wait for the first render, which takes long in a new browser context.
          await page.getByRole('button').first().waitFor();
          return page;
        },
      });
      await Promise.all(contexts.map((context) => context.close()));
    },
    // `auto` resets the marketplace also for tests that do not use this fixture.
    { auto: true },
  ],
});

/** Lets requests reach the server, but drops its answers: all of them, or the given number. */
export async function loseAnswers(page: Page, address: string, times?: number): Promise<void> {
  const lose = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route(address, lose, { times });
}

/** The path of a seeded conversation. */
export const getConversationPath = ({ rideId, conversationId }: typeof GUITAR) =>
  `/conversation/${rideId}/${conversationId}`;

export { expect };
