import { getMonthRows } from './calendarDay';
import { type DatesRange, handleDatesRangeSelection, useCalendarSelectedDaysFromRange } from './datesRange';

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 4, 6, 12) }));
afterAll(() => jest.useRealTimers());

const day = (start: string, end = start) => ({ start, end });

test.each<[string, DatesRange, string | undefined, DatesRange]>([
  ['a first tap', null, '2024-05-10', day('2024-05-10')],
  ['a tap on a later day', day('2024-05-10'), '2024-06-02', day('2024-05-10', '2024-06-02')],
  ['a tap on an earlier day', day('2024-05-10'), '2024-05-07', day('2024-05-07', '2024-05-10')],
  ['a tap on the same day', day('2024-05-10'), '2024-05-10', day('2024-05-10')],
  ['a tap after a whole range', day('2024-05-10', '2024-05-14'), '2024-05-12', day('2024-05-12')],
  ['a tap on a range without an end', day('2024-05-10', ''), '2024-05-12', day('2024-05-12')],
  ['a tap on a cleared range', day(''), '2024-05-12', day('2024-05-12')],
  ['a tap after a day that has passed', day('2024-05-05'), '2024-05-12', day('2024-05-12')],
  ['a selection without a day', day('2024-05-10'), undefined, day('2024-05-10')],
])('the range after %s', (_, before, date, after) => {
  let range = before;
  handleDatesRangeSelection({ date, range, setRange: (next) => (range = next) });
  expect(range).toEqual(after);
});

test.each([
  [null, []],
  [day('2024-05-10', ''), []],
  [day('2024-05-10'), ['2024-05-10']],
  // The clocks change on March 31, which must not drop or repeat a day.
  [day('2024-04-01', '2024-03-30'), ['2024-03-30', '2024-03-31', '2024-04-01']],
])('all days of the range %j', (range, days) => {
  expect(useCalendarSelectedDaysFromRange({ range })).toEqual(days);
});

test.each([
  ['2024-04', 0, 5, 2],
  ['2024-09', 6, 6, 1],
  ['2027-02', 0, 4, 7],
])('%s begins after %i empty cells and has %i rows, the last of %i cells', (month, blanks, rows, lastRow) => {
  const cells = getMonthRows(new Date(`${month}-15T12:00:00`), '2024-01-01');
  expect([cells[0]?.filter((cell) => cell === null).length, cells.length, cells.at(-1)?.length]).toEqual([
    blanks,
    rows,
    lastRow,
  ]);
});

test('only the days before today are disabled', () => {
  const days = getMonthRows(new Date('2024-05-15T12:00:00'), '2024-05-03').flat();
  expect(days.filter((cell) => cell?.isDisabled).map((cell) => cell?.formattedDay)).toEqual(['1', '2']);
});
