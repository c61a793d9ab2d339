import { Text } from '@/components/primitives/Text';
import { queryClient } from '@/queries/queryClient';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, render, screen } from '@testing-library/react-native';
import { AnimatedAppLoader } from './AnimatedAppLoader';

jest.mock('@/platform/configuration', () => ({
  configuration: { settings: {}, updateSettings: {}, version: '1.54.0' },
}));
jest.mock('@/platform/fonts', () => ({ loadFonts: async () => undefined }));
jest.mock('@/platform/updates', () => ({ isUpdateAvailable: async () => false }));

const SERVER = 100;
const TOO_LATE = 12_000;

/** Starts the app. Returns what the app shows when it has opened, and after the server has answered. */
async function start(delay: number, lowestVersion: string | undefined) {
  const body = { android: lowestVersion };
  global.fetch = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, delay));
    return { ok: true, status: 200, json: async () => body } as Response;
  });
  const getContent = () => (screen.queryByText('The app') ? 'app' : 'update');

  render(
    <QueryClientProvider client={queryClient}>
      <AnimatedAppLoader>
        <Text>The app</Text>
      </AnimatedAppLoader>
    </QueryClientProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(Math.min(delay, 3_000)));
  const first = getContent();
  await act(() => jest.advanceTimersByTimeAsync(delay));
  const last = getContent();
  await act(async () => cleanup());
  queryClient.clear();
  return [first, last];
}

test('a late answer about the lowest version does not close the open app, but applies at the next start', async () => {
  jest.useFakeTimers();
  expect(await start(SERVER, '1.54.0')).toEqual(['app', 'app']);
  expect(await start(TOO_LATE, '1.55.0')).toEqual(['app', 'app']);
  expect(await start(TOO_LATE, '1.54.0')).toEqual(['update', 'update']);
  expect(await start(TOO_LATE, '1.54.0')).toEqual(['app', 'app']);
  expect(await start(SERVER, '1.55.0')).toEqual(['update', 'update']);
  expect(await start(SERVER, undefined)).toEqual(['app', 'app']);
});
