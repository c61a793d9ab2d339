import { act, renderHook } from '@testing-library/react-native';
import { useListRefresh } from './useListRefresh';

test('after a pull, the list shows its spinner until the refetch has ended', () => {
  const refetch = jest.fn(async () => ({ error: null }));
  const { result, rerender } = renderHook(
    ({ isFetching }: { isFetching: boolean }) => useListRefresh({ isFetching, refetch }),
    { initialProps: { isFetching: false } },
  );
  const seen = [result.current.refreshing];
  act(() => result.current.onRefresh());
  seen.push(result.current.refreshing);
  for (const isFetching of [true, false]) {
    rerender({ isFetching });
    seen.push(result.current.refreshing);
  }
  expect(seen).toEqual([false, true, true, false]);
  expect(refetch).toHaveBeenCalledTimes(1);
});
