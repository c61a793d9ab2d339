import assert from 'node:assert/strict';
import { test } from 'node:test';
import { addDays, addMonths, endOfMonth, toFrenchDateTime, toFrenchDay } from './clock';

test('days and date-times are those of France, in winter and in summer', () => {
  assert.equal(toFrenchDay(new Date('2026-01-31T23:30:00Z')), '2026-02-01');
  assert.equal(toFrenchDay(new Date('2026-07-31T21:59:00Z')), '2026-07-31');
  assert.equal(toFrenchDateTime('2026-03-05', '00:00:00'), '2026-03-05T00:00:00+01:00');
  assert.equal(toFrenchDateTime('2026-07-14', '23:59:59'), '2026-07-14T23:59:59+02:00');
  assert.equal(addDays('2026-03-28', 2), '2026-03-30');
  assert.equal(addDays('2026-01-01', -1), '2025-12-31');
  assert.equal(addMonths('2026-10-31', 4), '2027-02-28');
  assert.equal(addMonths('2026-01-15', -2), '2025-11-15');
  assert.equal(endOfMonth('2028-02-01'), '2028-02-29');
});
