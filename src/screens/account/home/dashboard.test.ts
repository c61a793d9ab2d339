import { getActivitySide, getFirstStep, getShouldShowEarnings } from './dashboard';

test.each([
  ['customer', 'sender', 'rides', 'publishRide', false],
  ['customer', 'rider', 'offers', 'seeRides', true],
  ['customer', null, 'offers', 'seeRides', true],
  ['shop_owner', null, 'rides', 'publishRide', false],
  ['company_owner', null, 'offers', 'createRoute', true],
  ['admin', null, undefined, undefined, false],
] as const)('%s, %s: %s, %s, earnings %s', (role, customerRole, side, firstStep, hasEarnings) => {
  const roles = { role, customerRole };
  expect(getActivitySide(roles)).toBe(side);
  expect(getFirstStep(roles)).toBe(firstStep);
  expect(getShouldShowEarnings({ ...roles, monthEarning: 0, yearEarning: 900 })).toBe(hasEarnings);
  expect(getShouldShowEarnings({ ...roles, monthEarning: 0, yearEarning: 0 })).toBe(false);
});
