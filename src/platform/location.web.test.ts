import { deviceLocation } from './location.web';

type Answer = (value?: unknown) => void;

test.each([
  ['granted once a position is read, although the state in Safari stays "prompt"', 'prompt', true],
  ['denied when the user refuses', 'denied', false],
])('the permission is %s', async (_case, state, hasPosition) => {
  const navigator = {
    permissions: { query: async () => ({ state, addEventListener: () => {} }) },
    geolocation: {
      getCurrentPosition: (onPosition: Answer, onFailure: Answer) =>
        hasPosition ? onPosition() : onFailure(),
    },
  };
  Object.assign(globalThis, { navigator });
  expect(await deviceLocation.requestPermission()).toEqual({ granted: hasPosition, canAskAgain: false });
});
