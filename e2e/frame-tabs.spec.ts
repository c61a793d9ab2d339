import { expect, test } from './marketplace';
import { openCriteria, openSearch } from './rideSearch';
import { CARRIER_TABS, findScreen, SENDER_TABS } from './screens';

for (const [who, email, tabs] of [
  ['a customer who sends', 'sophie', SENDER_TABS],
  ['a customer who carries', 'karim', CARRIER_TABS],
  ['a customer who has not chosen', 'hugo', CARRIER_TABS],
  ['a shop owner', 'claire', SENDER_TABS],
  ['a company owner', 'marc', CARRIER_TABS],
  ['a user with another role', 'meubles', CARRIER_TABS],
] as const) {
  test(`${who} gets the tabs of their role and starts on the first`, async ({ page, marketplace }) => {
    await marketplace.signIn(page, `${email}@velmaro.test`);
    await page.goto('/');
    // `includeHidden` finds the tabs below the prompt that some of these users first see.
    const shownTabs = page.getByRole('tab', { includeHidden: true });
    await expect(shownTabs).toHaveText([...tabs]);
    await expect(shownTabs.first()).toHaveAttribute('aria-selected', 'true');
  });
}

for (const [who, email, list, sign] of [
  ['a sender', 'sophie', '/api/v1/rides/mine', 'Fauteuil en cuir'],
  ['a carrier', 'karim', '/api/v1/rides/search', '320 annonces'],
] as const) {
  test(`the list of ${who}'s first tab is prefetched at start and requested only once`, async ({
    page,
    marketplace,
  }) => {
    await marketplace.signIn(page, `${email}@velmaro.test`);
    await page.goto('/');
    await expect(page.getByText(sign).first()).toBeVisible();
    // Leave out requests with `bounds`, which the map sends.
    const requests = (await marketplace.getRequests(list)).filter(({ body }) => !body.bounds);
    expect(requests).toHaveLength(1);
  });
}

test('a reload stays on the open tab', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'sophie@velmaro.test');
  await page.goto('/');
  for (const name of SENDER_TABS) {
    const tab = page.getByRole('tab', { name });
    await tab.click();
    await page.reload();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }
});

test('a double press that closes a screen above the tabs does not press the tab below it', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await openCriteria(page);
  await page.getByRole('button', { name: 'Voir les 320 annonces' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Ma recherche' })).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Recherche' })).toHaveAttribute('aria-selected', 'true');
});

test('a press on a tab opens its screen and reports it to analytics', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Trajets' }).click();
  await expect(findScreen(page, 'Routes')).toBeVisible();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Recherche' }).click();
  await page.getByRole('tab', { name: 'Recherche' }).click();
  await expect(findScreen(page, 'RidesSearch')).toBeVisible();

  const reports = await page.evaluate(() => window.analyticsReports ?? []);
  expect(reports.filter(({ event }) => event)).toEqual([
    { event: 'login' },
    { event: 'screen_view', parameters: { currentScreen: 'RidesSearch' } },
    { event: 'screen_view', parameters: { currentScreen: 'Routes' } },
    { event: 'search_start', parameters: { currentScreen: 'RidesSearch' } },
    { event: 'screen_view', parameters: { currentScreen: 'RidesSearch' } },
    { event: 'search_start', parameters: { currentScreen: 'RidesSearch' } },
  ]);
  expect(reports).toContainEqual({ userId: '2' });
  expect(reports).toContainEqual({ userProperties: { loginState: 'true' } });
});

test('the number of unread conversations changes when a message arrives or is read on another device', async ({
  page,
  marketplace,
}) => {
  const openSession = async (name: string) => {
    const response = await fetch(`${marketplace.url}/sandbox/sessions`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email: `${name}@velmaro.test` }),
    });
    const { headers } = (await response.json()) as { headers: Record<string, string> };
    return (method: string, path: string, body?: object) =>
      fetch(`${marketplace.url}/api/v1${path}`, {
        method,
        headers: { ...headers, 'content-type': 'application/json' },
        body: JSON.stringify(body),
      });
  };
  const conversations = (name: string) => page.getByRole('tab', { name, exact: true });
  const conversation = '/rides/1004/conversations/5005';

  await marketplace.signIn(page, 'marc@velmaro.test');
  const connected = page.waitForEvent('websocket');
  await page.goto('/');
  await (
    await connected
  ).waitForEvent('framereceived', ({ payload }) => payload.includes('confirm_subscription'));
  await expect(conversations('Messagerie')).toBeVisible();

  const sophie = await openSession('sophie');
  await sophie('POST', `${conversation}/messages`, { message: { body: 'Bonjour Marc' } });
  await expect(conversations('Messagerie, 1')).toBeVisible();

  const marcOnAnotherPhone = await openSession('marc');
  await marcOnAnotherPhone('GET', conversation);
  await expect(conversations('Messagerie')).toBeVisible();
});
