import { median, SLOW_DOWN } from './figures.mjs';

const PAGES = 5;
const ROUNDS = 4;
const PHONE = { width: 390, height: 844, deviceScaleFactor: 1, mobile: false };

/** From the moment that the finger leaves a tab to the first picture of its screen. */
export async function measureFrame({ browser, url }) {
  const firstVisits = [];
  const laterVisits = [];
  for (let page = 0; page < PAGES; page += 1) {
    const { press, countTabs, close } = await openSignedIn(browser, url);
    const tabs = await countTabs();
    for (let round = 0; round < ROUNDS; round += 1) {
      // The first tab is open already.
      for (let tab = 1; tab <= tabs; tab += 1) {
        (round === 0 && tab < tabs ? firstVisits : laterVisits).push(await press(tab % tabs));
      }
    }
    await close();
  }
  return [
    `Press on a tab to its screen, processor slowed ${SLOW_DOWN} times: ` +
      `${Math.round(median(firstVisits))} ms the first time, ${Math.round(median(laterVisits))} ms later, ` +
      `${Math.round(Math.max(...firstVisits, ...laterVisits))} ms at worst (aim 100)`,
  ];
}

async function openSignedIn({ send }, url) {
  const { targetId } = await send('Target.createTarget', { url: 'about:blank' });
  const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true });
  const command = (method, params) => send(method, params, sessionId);
  const evaluate = async (expression) => {
    const { result, exceptionDetails } = await command('Runtime.evaluate', {
      expression,
      awaitPromise: true,
      returnByValue: true,
    });
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  };

  await command('Emulation.setDeviceMetricsOverride', PHONE);
  await command('Page.enable');
  await command('Page.addScriptToEvaluateOnNewDocument', { source: await getSignedInState(url) });
  await command('Page.navigate', { url });
  await evaluate(WAIT_FOR_TABS);
  await command('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });

  return {
    countTabs: () => evaluate('tabs().length'),
    close: () => send('Target.closeTarget', { targetId }),
    async press(index) {
      const [x, y] = await evaluate(`watchTab(${index})`);
      const mouse = { x, y, button: 'left', clickCount: 1 };
      await command('Input.dispatchMouseEvent', { type: 'mousePressed', ...mouse });
      await command('Input.dispatchMouseEvent', { type: 'mouseReleased', ...mouse });
      return evaluate('pictureTime');
    },
  };
}

async function getSignedInState(url) {
  const response = await fetch(`${url}/sandbox/sessions`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: 'karim@velmaro.test' }),
  });
  const { headers, user } = await response.json();
  const { client, expiry, uid } = headers;
  const secrets = { accessToken: headers['access-token'], client, expiry, uid };
  const state = JSON.stringify({ state: { profile: user, secrets }, version: 0 });
  return `localStorage.setItem('application-state', ${JSON.stringify(state)});`;
}

/** Leaves two functions in the page: the tabs, and the watch over one of them, which gives its place. */
const WAIT_FOR_TABS = `(async () => {
  window.tabs = () => [...document.querySelectorAll('[role=tab]')];
  window.watchTab = (index) => {
    const tab = tabs()[index];
    window.pictureTime = new Promise((resolve) => {
      let start;
      addEventListener('mouseup', ({ timeStamp }) => { start = timeStamp; }, { capture: true, once: true });
      new MutationObserver((_, observer) => {
        if (tab.getAttribute('aria-selected') !== 'true') return;
        observer.disconnect();
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now() - start);
          port2.postMessage(undefined);
        });
      }).observe(tab, { attributes: true, attributeFilter: ['aria-selected'] });
    });
    const { x, y, width, height } = tab.getBoundingClientRect();
    return [x + width / 2, y + height / 2];
  };
  while (tabs().length === 0) await new Promise((resolve) => setTimeout(resolve, 50));
  // The logo animation goes first.
  await new Promise((resolve) => setTimeout(resolve, 3000));
})()`;
