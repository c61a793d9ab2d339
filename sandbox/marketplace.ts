import { EventChannel, type MarketEvent } from './events';
import type { Store } from './store/store';

/** The store and services that operations, pages and test controls share. */
export interface Marketplace {
  store: Store;
  channel: EventChannel;
  /** Writes a line to the terminal in which the sandbox runs. */
  print(line: string): void;
  /** Runs `step` after a delay in real time and sends its events. `cancelSteps`, called by a reset, cancels it. */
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
