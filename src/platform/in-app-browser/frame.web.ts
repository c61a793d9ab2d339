export interface OpenPage {
  window: Window;
  isClosed: () => boolean;
  close: () => void;
}

const STYLES = {
  dialog:
    'box-sizing: border-box; width: 100%; height: 100%; max-width: none; max-height: none; margin: 0; padding: 0; border: 0',
  button: 'height: 44px; padding: 0 16px; border: 0; background: none; font: 1rem system-ui; cursor: pointer',
  iframe: 'display: block; width: 100%; height: calc(100% - 44px); border: 0',
};

interface OpenFrame extends OpenPage {
  /** Once its page has come back: takes its steps out of the browser's history, through which one would go back. */
  forgetSteps: () => Promise<void>;
}

/** Shows a page over the app, which takes no press or key until its user closes it or it comes back. */
export function openFrame(address: string, labels: { close: string }): OpenFrame {
  const dialog = createElement('dialog');
  const button = createElement('button');
  const frame = createElement('iframe');
  button.textContent = labels.close;
  button.onclick = () => dialog.close();
  frame.src = address;
  frame.title = new URL(address).host;
  dialog.append(button, frame);
  document.body.append(dialog);
  dialog.showModal();
  dialog.onclose = () => dialog.remove();
  /** Each page that follows the first is a step in the browser's history. */
  let pages = 0;
  frame.addEventListener('load', () => (pages += 1));

  return {
    window: frame.contentWindow!,
    isClosed: () => !dialog.open,
    close: () => dialog.close(),
    async forgetSteps() {
      if (pages < 2) return;
      const hasGoneBack = new Promise((resolve) => frame.addEventListener('load', resolve, { once: true }));
      // Not the window's own function, with which the app's screens go back.
      History.prototype.go.call(window.history, 1 - pages);
      await hasGoneBack;
    },
  };
}

function createElement<Name extends keyof typeof STYLES>(name: Name) {
  const element = document.createElement(name);
  element.style.cssText = STYLES[name];
  return element;
}
