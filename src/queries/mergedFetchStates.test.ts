import { mergeStatesFromFetchers } from './mergedFetchStates';

const silent = new Error('');
const first = new Error('first');
const second = new Error('second');

const createQuery = (state: { isEnabled?: boolean; isLoading?: boolean; error?: Error }) => ({
  isEnabled: true,
  isLoading: false,
  error: null,
  refetch: jest.fn(),
  ...state,
});

test.each([
  [{}, { isLoading: false, error: null }],
  [
    { loadings: [false, true], errors: [null, null] },
    { isLoading: true, error: null },
  ],
  [
    { loadings: [1, 'yes', undefined], errors: [undefined, silent, second, first] },
    { isLoading: false, error: second },
  ],
  [
    {
      queries: [
        createQuery({ isEnabled: false, isLoading: true, error: first }),
        createQuery({ error: second }),
      ],
      errors: [first],
    },
    { isLoading: false, error: second },
  ],
])('%# merges the states of several reads', (fetchers, state) => {
  expect(mergeStatesFromFetchers(fetchers)).toMatchObject(state);
});

test('`refetch` repeats only the reads that failed', () => {
  const queries = [createQuery({}), createQuery({ error: first })];
  void mergeStatesFromFetchers({ queries }).refetch();
  expect(queries.map(({ refetch }) => refetch.mock.calls.length)).toEqual([0, 1]);
});
