import { setTimeout } from 'node:timers/promises';

const PHONE = { width: 390, height: 844, deviceScaleFactor: 1, mobile: false };
const LONGEST_WORK = 180_000;

export async function openPage({ send }, url) {
  // Give each page its own storage. In a shared one, a page that is closing could still write after the next page has
  // cleared the storage.
  const { browserContextId } = await send('Target.createBrowserContext');
  const { targetId } = await send('Target.createTarget', { url, browserContextId });
  const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true });
  const command = (method, params) => send(method, params, sessionId);
  return {
    command,
    async evaluate(expression) {
      const answer = command('Runtime.evaluate', { expression, awaitPromise: true, returnByValue: true });
      const { result, exceptionDetails } = await Promise.race([answer, giveUp(expression)]);
      if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
      return result.value;
    },
    close: () => send('Target.disposeBrowserContext', { browserContextId }),
  };
}

/** Opens the app with a signed-in user, and waits until the logo animation has ended. */
export async function openSignedInPage(browser, url, email = 'karim@velmaro.test') {
  return openApp(browser, url, { state: await getSignedInState(url, email), sign: '[role=tab]' });
}

/** Opens the app without a user, and waits until the logo animation has ended. */
export function openSignInPage(browser, url) {
  return openApp(browser, url, { state: 'localStorage.clear();', sign: '[data-testid=sign-in-screen]' });
}

async function openApp(browser, url, { state, sign }) {
  const { command, evaluate, close } = await openPage(browser, 'about:blank');
  await command('Emulation.setDeviceMetricsOverride', PHONE);
  // Hide the scrollbars, which take up space and cause more layouts than on phones.
  await command('Emulation.setScrollbarsHidden', { hidden: true });
  await command('Emulation.setTouchEmulationEnabled', { enabled: true });
  await command('Page.enable');
  await command('Page.addScriptToEvaluateOnNewDocument', { source: state });
  await command('Page.navigate', { url });
  await evaluate(`(async () => {
    while (!document.querySelector('${sign}')) await new Promise((resolve) => setTimeout(resolve, 50));
    await new Promise((resolve) => setTimeout(resolve, 3000));
  })()`);

  const page = {
    command,
    evaluate,
    close,
    /** Taps the visible element with this role and name. */
    async press(role, name) {
      const [x, y] = await evaluate(`(async () => {
        const isMeant = (element) =>
          (element.getAttribute('aria-label') ?? element.textContent) === ${JSON.stringify(name)} &&
          element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
          !element.closest('[inert]');
        const findPlace = () => {
          const element = [...document.querySelectorAll('[role=${role}]')].find(isMeant);
          if (!element) return undefined;
          // Scroll the element to the middle: the floating buttons at the end of the page may cover it.
          element.scrollIntoView({ block: 'center' });
          const { x, y, width, height } = element.getBoundingClientRect();
          const middle = [x + width / 2, y + height / 2];
          // Return nothing while another element covers this one, such as the previous screen during a transition.
          return element.contains(document.elementFromPoint(...middle)) ? middle : undefined;
        };
        const giveUpAt = Date.now() + 10_000;
        let lastPlace;
        while (Date.now() < giveUpAt) {
          const place = findPlace();
          // Wait until the element has stopped moving.
          if (place && String(place) === String(lastPlace)) return place;
          lastPlace = place;
          await new Promise((resolve) => setTimeout(resolve, 50));
        }
        throw new Error(${JSON.stringify(`No ${role} "${name}"`)});
      })()`);
      await command('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
      await command('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    },
    /** The time from the end of a tap to the first frame in which `condition` is true. */
    async timePress(role, name, condition) {
      await evaluate(`void (window.pictureTime = new Promise((resolve) => {
        let start;
        const probe = document.body.appendChild(document.createElement('div'));
        probe.style.cssText = 'position: fixed; height: 1px; visibility: hidden';
        // Measure in a resize observer, which runs after the layout of a frame, just before it is painted.
        const observer = new ResizeObserver(() => {
          if (start === undefined) return;
          if (!(${condition})) return look();
          observer.disconnect();
          probe.remove();
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now() - start);
          port2.postMessage(undefined);
        });
        observer.observe(probe);
        const look = () => requestAnimationFrame(() => {
          probe.style.width = probe.style.width === '1px' ? '2px' : '1px';
        });
        addEventListener('touchend', ({ timeStamp }) => { start = timeStamp; look(); }, { capture: true, once: true });
      }))`);
      await page.press(role, name);
      return evaluate('pictureTime');
    },
    /** The time to handle a key press and to render the next frame, without the wait between the two. */
    async timeKey(key) {
      await evaluate(`void (window.keyTime = new Promise((resolve) => {
        addEventListener('keydown', ({ timeStamp }) => {
          // Listen at the window: React has rendered by the time the event bubbles up to it.
          addEventListener('input', () => {
            const drawing = performance.now() - timeStamp;
            requestAnimationFrame(() => {
              const start = performance.now();
              const { port1, port2 } = new MessageChannel();
              port1.onmessage = () => resolve(drawing + performance.now() - start);
              port2.postMessage(undefined);
            });
          }, { once: true });
        }, { capture: true, once: true });
      }))`);
      await command('Input.dispatchKeyEvent', { type: 'keyDown', text: key, key });
      await command('Input.dispatchKeyEvent', { type: 'keyUp', key });
      return evaluate('keyTime');
    },
  };
  return page;
}

/** Goes from any tab to a screen of the developers' gallery. */
export async function openGallery({ press }, screen) {
  await press('tab', 'Menu');
  await press('button', 'Informations utiles');
  await press('link', 'Voir les informations techniques');
  await press('button', 'Dev screen');
  await press('button', screen);
}

async function giveUp(expression) {
  await setTimeout(LONGEST_WORK, undefined, { ref: false });
  throw new Error(`The page never finished: ${expression}`);
}

/** A script that signs a user in when it runs before the page's own scripts. */
export async function getSignedInState(url, email) {
  const response = await fetch(`${url}/sandbox/sessions`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email }),
  });
  const { headers, user } = await response.json();
  const { client, expiry, uid } = headers;
  const secrets = { accessToken: headers['access-token'], client, expiry, uid };
  const state = JSON.stringify({ state: { profile: user, secrets }, version: 0 });
  return `localStorage.setItem('application-state', ${JSON.stringify(state)});`;
}
