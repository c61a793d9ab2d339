export interface OpenPage {
  window: Window;
  isClosed: () => boolean;
  close: () => void;
}

const STYLES = {
  dialog:
    'box-sizing: border-box; width: 100%; height: 100%; max-width: none; max-height: none; margin: 0; padding: 0; border: 0',
  button: 'height: 44px; padding: 0 16px; border: 0; background: none; font: inherit; cursor: pointer',
  iframe: 'display: block; width: 100%; height: calc(100% - 44px); border: 0',
};

/** Shows a page over the app, which takes no press or key until it is closed. */
export function openFrame(address: string, { close: closeLabel }: { close: string }): OpenPage {
  const dialog = createElement('dialog');
  const button = createElement('button');
  const frame = createElement('iframe');
  button.textContent = closeLabel;
  button.onclick = () => dialog.close();
  frame.src = address;
  dialog.append(button, frame);
  document.body.append(dialog);
  dialog.showModal();
  // The Escape key closes it too.
  dialog.onclose = () => dialog.remove();

  return { window: frame.contentWindow!, isClosed: () => !dialog.open, close: () => dialog.close() };
}

function createElement<Name extends keyof typeof STYLES>(name: Name) {
  const element = document.createElement(name);
  element.style.cssText = STYLES[name];
  return element;
}
