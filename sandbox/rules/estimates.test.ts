import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findObject } from '../tables/objects';
import { findTown } from '../tables/towns';
import { estimatePrices, getVolume } from './estimates';
import { priceForCarrier, priceForOwner } from './prices';

const way = { from: findTown('Paris'), to: findTown('Lyon') };

test('estimated prices depend on volume and distance', () => {
  const armchair = { ...findObject('Fauteuil'), qty: 1 };
  const bySize = { ...armchair, length: null, width: null, height: null };
  assert.equal(getVolume([armchair]), 0.3);
  assert.equal(getVolume([{ ...bySize, format: 'xl', qty: 2 }, armchair]), 1.9);
  assert.equal(estimatePrices({ ...way, volume: 0.3, isMove: false }).standard, 2500);
  assert.deepEqual(estimatePrices({ ...way, volume: 8, isMove: true }), {
    economic: 22_550,
    standard: 34_700,
    all_included: 52_050,
  });
});

test('the owner’s price for a carrier’s share gives the same share again', () => {
  assert.deepEqual(priceForOwner(5000), { price: 5000, rider_price: 4500 });
  for (let share = 1; share <= 20_000; share += 1) assert.equal(priceForCarrier(share).rider_price, share);
});
