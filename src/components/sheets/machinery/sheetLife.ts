/** The index of the height at which a sheet is below the edge of the screen. */
export const LOWERED = -1;

interface Order {
  /** The index of the height to go to. */
  index: number;
  /** Whether the sheet is already on its way, because it mounts or because a finger has sent it. */
  isUnderWay?: boolean;
}

export interface SheetLife {
  /** A lowered sheet stays mounted below the edge of the screen. A closing one goes there for good. */
  phase: 'opening' | 'open' | 'lowered' | 'closing' | 'closed';
  /** The last order to go to a height. Each new object is carried out, even if it names the same height. */
  order: Order;
  /** The index of the height that the sheet has reached, undefined while it opens. */
  reached?: number;
  /** Whether the sheet was asked to open again while it closed. */
  reopens: boolean;
  /** Whether the user can only lower the sheet, not close it. */
  staysMounted: boolean;
}

export type SheetEvent =
  /** Code sends the sheet to a height. */
  | { type: 'go'; index: number }
  /** A finger has let go, and the sheet goes to a height. */
  | { type: 'release'; index: number }
  /** The user leaves the sheet by a button, a key or a press outside. */
  | { type: 'leave' }
  /** The sheet must be visible. If it is lowered, it goes to this height. */
  | { type: 'present'; index: number }
  /** The sheet closes for good, even if the user can only lower it. */
  | { type: 'dismiss' }
  /** The sheet has stopped at a height. If the keyboard is open, this may be lower than the height of the order. */
  | { type: 'stop'; index: number; isKeyboardOpen: boolean }
  /** The sheet package has reported the end of the closing, or too much time has passed. */
  | { type: 'end' };

export const getNewLife = (start: { index: number; staysMounted: boolean }): SheetLife => ({
  phase: 'opening',
  order: { index: start.index, isUnderWay: true },
  reopens: false,
  staysMounted: start.staysMounted,
});

/** What an event makes of a sheet. */
export function live(life: SheetLife, event: SheetEvent): SheetLife {
  const { phase, order } = life;
  if (phase === 'closing' || phase === 'closed') {
    // The sheet opens again, if asked to, only after it has unmounted.
    if (event.type === 'present') return { ...life, reopens: true };
    if (event.type === 'dismiss') return { ...life, reopens: false };
    if (phase === 'closed') return life;
    if (event.type === 'end') return { ...life, phase: 'closed' };
    // The sheet was on its way up and has ignored the order to close: repeat the order.
    if (event.type === 'stop' && event.index !== LOWERED) return { ...life, order: { ...order } };
    return event.type === 'stop' ? { ...life, reached: LOWERED } : life;
  }

  switch (event.type) {
    case 'go':
      return { ...life, order: { index: event.index } };
    case 'leave':
      return live(life, life.staysMounted ? { type: 'go', index: LOWERED } : { type: 'dismiss' });
    case 'release':
      if (event.index === LOWERED) return live(life, { type: 'leave' });
      return { ...life, order: { index: event.index, isUnderWay: true } };
    case 'present':
      return order.index === LOWERED ? { ...life, order: { index: event.index } } : life;
    case 'dismiss':
      return { ...life, phase: phase === 'lowered' ? 'closed' : 'closing', order: { index: LOWERED } };
    case 'stop': {
      const isUp = event.index !== LOWERED;
      const isNear = event.isKeyboardOpen && isUp && order.index !== LOWERED;
      // The possible heights have changed during the movement: repeat the order.
      if (event.index !== order.index && !isNear) return { ...life, order: { index: order.index } };
      return { ...life, phase: isUp ? 'open' : 'lowered', reached: event.index };
    }
    case 'end':
      return life;
  }
}
