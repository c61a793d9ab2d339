import { ShownError } from '@/api/getErrorFromResponse';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { BottomModalContext } from '../sheets/sheetContexts';
import { Toast } from '../toast/Toast';
import { ActionError } from './ActionError';
import { useServerAction } from './useServerAction';

const TEXT = "L'annulation a échoué";

function Cancellation() {
  const cancel = useServerAction({ action: () => Promise.reject(new ShownError('Indisponible')) });
  return (
    <>
      <Text onPress={() => cancel.run()}>Annuler</Text>
      <ActionError action={cancel}>{() => TEXT}</ActionError>
    </>
  );
}

test('screen readers announce the error that the screen shows', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<Cancellation />, { wrapper: Toast });
  fireEvent.press(screen.getByText('Annuler'));
  await screen.findByText(TEXT);
  expect(announce.mock.calls).toEqual([[TEXT, { queue: true }]]);
});

test('an error that arrives while its sheet closes shows in a toast', async () => {
  const sheet = { dismiss: () => {}, isClosing: true };
  render(
    <BottomModalContext value={sheet}>
      <Cancellation />
    </BottomModalContext>,
    { wrapper: Toast },
  );
  fireEvent.press(screen.getByText('Annuler'));
  expect(await screen.findByText('Indisponible')).toBeOnTheScreen();
});
