import { getDistance, type Point } from '../geo/distances';
import type { RideObjectRecord } from '../store/records';

/** Cubic metres of one object of each size class. */
const FORMAT_VOLUMES = { s: 0.01, m: 0.05, l: 0.3, xl: 0.8, xxl: 1.5, xxxl: 5 };

type Sizes = Pick<RideObjectRecord, 'qty' | 'format' | 'length' | 'width' | 'height'>;

/** Cubic metres of all objects, calculated from their sizes or, without these, estimated from their size class. */
export function getVolume(objects: Sizes[]): number {
  const total = objects.reduce((volume, { qty, format, length, width, height }) => {
    const exact = ((length ?? 0) * (width ?? 0) * (height ?? 0)) / 1_000_000;
    return volume + qty * (exact || (format ? FORMAT_VOLUMES[format] : 0));
  }, 0);
  return Math.round(total * 10_000) / 10_000;
}

interface Estimate {
  economic: number;
  standard: number;
  all_included: number;
}

/** The usual prices of a delivery, in cents. Moves can choose between the three. */
export function estimatePrices({
  volume,
  isMove,
  from,
  to,
}: {
  volume: number;
  isMove: boolean;
  from: Point;
  to: Point;
}): Estimate {
  const distance = getDistance(from, to);
  const euros = isMove
    ? 12 * volume + distance * (0.4 + 0.03 * volume)
    : 8 + (distance / 100) * (2 + 8 * volume);
  const standard = Math.round(euros);
  return {
    economic: toHalfEuros(standard * 0.65),
    standard: standard * 100,
    all_included: toHalfEuros(standard * 1.5),
  };
}

function toHalfEuros(euros: number): number {
  return Math.round(euros * 2) * 50;
}
