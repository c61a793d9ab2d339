import { mergeStatesFromFetchers } from './mergedFetchStates';

const silent = new Error('');
const first = new Error('first');
const second = new Error('second');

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
        { isEnabled: false, isLoading: true, error: first },
        { isEnabled: true, isLoading: false, error: second },
      ],
      errors: [first],
    },
    { isLoading: false, error: second },
  ],
])('%# several states become one', (fetchers, state) => {
  expect(mergeStatesFromFetchers(fetchers)).toEqual(state);
});
