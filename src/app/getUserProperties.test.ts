import type { User } from '@/api/records/user';
import { getUserProperties } from './getUserProperties';

test('reports the role, registration month and counts of a user, and null without a user', () => {
  const user = {
    role: 'customer',
    created_at: '2023-12-15T12:00:00Z',
    standard_rides_created: 0,
    prepaid_rides_created: 2,
    routes_created: 3,
    offers_created: 4,
  } as User;
  expect(getUserProperties(user)).toEqual({
    userRole: 'customer',
    accountCreatedAt: '11/2023',
    standardRidesCreated: '0',
    prepaidRidesCreated: '2',
    routesCreated: '3',
    offersCreated: '4',
  });
  expect(new Set(Object.values(getUserProperties(null)))).toEqual(new Set([null]));
});
