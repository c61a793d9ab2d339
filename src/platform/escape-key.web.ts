import type { WatchEscapeKey } from './escape-key';

let handlers: (() => void)[] = [];

export const watchEscapeKey: WatchEscapeKey = (handler) => {
  // Listen in the capture phase, because text inputs stop the propagation of their key events.
  if (handlers.length === 0) window.addEventListener('keydown', callLastHandler, { capture: true });
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
    if (handlers.length === 0) window.removeEventListener('keydown', callLastHandler, { capture: true });
  };
};

function callLastHandler({ key, repeat, isComposing }: KeyboardEvent) {
  if (key === 'Escape' && !repeat && !isComposing) handlers.at(-1)?.();
}
