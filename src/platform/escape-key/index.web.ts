import type { WatchEscapeKey } from './types';

let handlers: (() => void)[] = [];

export const watchEscapeKey: WatchEscapeKey = (handler) => {
  if (handlers.length === 0) window.addEventListener('keydown', callLastHandler);
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
    if (handlers.length === 0) window.removeEventListener('keydown', callLastHandler);
  };
};

function callLastHandler({ key, repeat }: KeyboardEvent) {
  if (key === 'Escape' && !repeat) handlers.at(-1)?.();
}
