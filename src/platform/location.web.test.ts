import { deviceLocation } from './location.web';

type Answer = (value?: unknown) => void;

test.each([
  ['a position counts as consent, although Safari goes on saying "prompt"', 'prompt', true],
  ['a refusal is one', 'denied', false],
])('%s', async (_case, state, hasPosition) => {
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
