import type { Ride } from '@/api/records/ride';
import { getClusteredAndSingleRides } from './ridesClusters';

const [paris, lyon, nice, lille] = [48, 45, 43, 50];

function ride(id: number, lat: number | undefined, day: number, price: number) {
  return { id, from_lat: lat, from_lng: 2, to_pickup_date: `2026-12-0${day}`, rider_price: price } as Ride;
}

test('rides with equal pickup coordinates are grouped; unseen, early and well-paid rides come first', () => {
  const rides = [
    ride(1, paris, 1, 900),
    ride(2, lyon, 3, 100),
    ride(3, nice, 2, 100),
    ride(4, lyon, 2, 100),
    ride(5, paris, 2, 300),
    ride(6, lille, 2, 200),
    ride(7, lyon, 2, 250),
  ];
  const group = (userId?: number) => {
    const { single, clustered } = getClusteredAndSingleRides({ rides, seenRides: { 8: { 1: 5 } }, userId });
    return [single.map(({ id }) => id), clustered.map((cluster) => cluster.rides.map(({ id }) => id))];
  };
  expect(group(8)).toEqual([
    [6, 3],
    [
      [7, 4, 2],
      [5, 1],
    ],
  ]);
  expect(group(9)).toEqual([
    [6, 3],
    [
      [1, 5],
      [7, 4, 2],
    ],
  ]);
  expect(group()).toEqual([[], []]);
});
