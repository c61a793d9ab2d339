import type { Ride } from '@/api/records/ride';
import { getFormatFromVolume } from '@/queries/ridesSearch/volumes';
import { needsHandling } from './rules/handling';

test('a volume between two formats gets the smaller one', () => {
  expect([0.01, 0.3, 1, 2.5, 150].map(getFormatFromVolume)).toEqual(['s', 'l', 'xl', 'xxxl', null]);
});

test.each<[Partial<Ride>, boolean]>([
  [{ ride_delivery_options: [] }, false],
  [{ to_need_help: true }, true],
  [{ ride_delivery_options: [option('handling_0')] }, false],
  [{ ride_delivery_options: [option('handling_2')] }, true],
  [{ ride_delivery_options_attributes: [option('handling_1')] }, true],
])('a ride with %j needs help with carrying: %s', (ride, isNeeded) => {
  expect(needsHandling({ from_need_help: false, to_need_help: false, ...ride } as Ride)).toBe(isNeeded);
});

function option(title: string): Ride['ride_delivery_options'][number] {
  return {
    delivery_option: { category: 'handling', title },
    applicable_on_pickup: true,
    applicable_on_delivery: true,
  };
}
