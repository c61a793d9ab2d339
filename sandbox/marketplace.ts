import { EventChannel, type MarketEvent } from './events';
import type { Store } from './store/store';

/** What operations, pages and controls share. */
export interface Marketplace {
  store: Store;
  channel: EventChannel;
  /** Tells whoever started the sandbox. */
  print(line: string): void;
  /** Takes a step of its own accord after a short while of real time, unless a reset comes first. */
  later(milliseconds: number, step: () => MarketEvent[]): void;
  cancelSteps(): void;
}

export function createMarketplace(store: Store, print: (line: string) => void): Marketplace {
  const channel = new EventChannel();
  const timers = new Set<NodeJS.Timeout>();
  return {
    store,
    channel,
    print,
    later(milliseconds, step) {
      const timer = setTimeout(() => {
        timers.delete(timer);
        channel.send(step());
      }, milliseconds);
      timers.add(timer);
    },
    cancelSteps() {
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
    },
  };
}
