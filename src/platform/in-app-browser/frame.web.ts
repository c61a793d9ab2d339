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
  /** Removes the frame's entries from the browser's history, or the back button would go through its pages. */
  forgetSteps: () => Promise<void>;
}

/** Shows a page in a modal dialog over the app. */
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
  /** The number of pages that the frame has loaded. Each one after the first adds an entry to the browser's history. */
  let pages = 0;
  frame.addEventListener('load', () => (pages += 1));

  return {
    window: frame.contentWindow!,
    isClosed: () => !dialog.open,
    close: () => dialog.close(),
    async forgetSteps() {
      if (pages < 2) return;
      const hasGoneBack = new Promise((resolve) => frame.addEventListener('load', resolve, { once: true }));
      // Call the browser's own `go`: `back-button.web.ts` replaces `window.history.go` and would count this as a move
      // of the app's screens.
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
