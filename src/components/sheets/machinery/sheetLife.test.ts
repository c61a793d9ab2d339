import { getNewLife, live, LOWERED, type SheetEvent, type SheetLife } from './sheetLife';

const [LOW, HIGH] = [0, 1];
const stop = (index: number, isKeyboardOpen = false): SheetEvent => ({ type: 'stop', index, isKeyboardOpen });
const go = (index: number): SheetEvent => ({ type: 'go', index });
const present: SheetEvent = { type: 'present', index: LOW };
const leave: SheetEvent = { type: 'leave' };
const dismiss: SheetEvent = { type: 'dismiss' };
const end: SheetEvent = { type: 'end' };

/** Plays the events, and returns the phase, the height that was reached and all heights to which the sheet was sent. */
function play(events: SheetEvent[], staysMounted = false) {
  const orders: number[] = [];
  let life: SheetLife = getNewLife({ index: LOW, staysMounted });
  for (const event of events) {
    const next = live(life, event);
    if (next.order !== life.order && !next.order.isUnderWay) orders.push(next.order.index);
    life = next;
  }
  return [life.phase, life.reached, orders, life.reopens];
}

test.each<[string, SheetEvent[], ReturnType<typeof play>]>([
  ['opens', [stop(LOW)], ['open', LOW, [], false]],
  ['goes to another height', [stop(LOW), go(HIGH), stop(HIGH)], ['open', HIGH, [HIGH], false]],
  ['is sent again if it stops elsewhere', [go(HIGH), stop(LOW)], ['opening', undefined, [HIGH, HIGH], false]],
  ['may stop elsewhere above a keyboard', [go(HIGH), stop(LOW, true)], ['open', LOW, [HIGH], false]],
  ['follows a finger', [stop(LOW), { type: 'release', index: HIGH }, stop(HIGH)], ['open', HIGH, [], false]],
  ['closes', [stop(LOW), leave, stop(LOWERED), end], ['closed', LOWERED, [LOWERED], false]],
  [
    'closes before it has opened',
    [dismiss, stop(LOW), end],
    ['closed', undefined, [LOWERED, LOWERED], false],
  ],
  ['ignores orders while it closes', [dismiss, go(HIGH)], ['closing', undefined, [LOWERED], false]],
  ['opens again after closing', [dismiss, present, end], ['closed', undefined, [LOWERED], true]],
  ['opens again while it unmounts', [dismiss, end, present], ['closed', undefined, [LOWERED], true]],
  [
    'stays closed after a second thought',
    [dismiss, present, dismiss],
    ['closing', undefined, [LOWERED], false],
  ],
  ['ignores a late report of a movement', [stop(LOW), end], ['open', LOW, [], false]],
])('a sheet %s', (_, events, expected) => expect(play(events)).toEqual(expected));

test.each<[string, SheetEvent[], ReturnType<typeof play>]>([
  ['is lowered', [leave, stop(LOWERED), end], ['lowered', LOWERED, [LOWERED], false]],
  ['rises again', [leave, stop(LOWERED), present, stop(LOW)], ['open', LOW, [LOWERED, LOW], false]],
  [
    'closes at once if lowered',
    [leave, stop(LOWERED), dismiss],
    ['closed', LOWERED, [LOWERED, LOWERED], false],
  ],
])('a sheet that stays mounted %s', (_, events, expected) => expect(play(events, true)).toEqual(expected));
