import { getPressKeyProps } from './keyboard.web';

test('Space presses a radio button, but not when it is typed in a text field inside the button', () => {
  const press = jest.fn();
  const preventDefault = jest.fn();
  const { onKeyDown } = getPressKeyProps('radio', press) as { onKeyDown: (event: object) => void };

  const radio = {};
  onKeyDown({ key: ' ', target: {}, currentTarget: radio, preventDefault });
  expect([press, preventDefault].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  onKeyDown({ key: ' ', target: radio, currentTarget: radio, preventDefault });
  expect([press, preventDefault].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
