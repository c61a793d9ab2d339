import { ShownError } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { applicationStore } from '@/core/applicationStore';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { Toast } from '../toast/Toast';
import { useToast } from '../toast/useToast';
import { useServerAction } from './useServerAction';

const signIn = (id: number) => applicationStore.setState({ profile: { id } as User });

const NEWS = { success: 'Annonce supprimée', failure: 'Indisponible' };

function Deletion({ answer }: { answer: Promise<void> }) {
  const { showToast } = useToast();
  const remove = useServerAction({
    action: () => answer,
    onDone: () => showToast({ type: 'success', title: NEWS.success }),
  });
  return <Text onPress={() => remove.run()}>Supprimer</Text>;
}

test.each([
  ['success', 'the same user', 1],
  ['success', 'the next user', 0],
  ['failure', 'the same user', 1],
  ['failure', 'the next user', 0],
] as const)('the toast about a %s: %s of the phone reads %i', async (outcome, reader, count) => {
  signIn(1);
  let end = () => {};
  const answer = new Promise<void>((resolve, reject) => {
    end = outcome === 'success' ? resolve : () => reject(new ShownError(NEWS.failure));
  });
  render(<Deletion answer={answer} />, { wrapper: Toast });
  fireEvent.press(screen.getByText('Supprimer'));
  if (reader === 'the next user') signIn(2);
  await act(async () => end());
  expect(screen.queryAllByText(NEWS[outcome])).toHaveLength(count);
});

test('Enter pressed twice in a text field sends one request', () => {
  const send = jest.fn(() => new Promise(() => {}));
  function CouponField() {
    const apply = useServerAction({ action: send });
    return <TextInput aria-label="Code promo" onSubmitEditing={() => apply.run()} />;
  }
  render(<CouponField />, { wrapper: Toast });
  for (let count = 0; count < 2; count += 1) fireEvent(screen.getByLabelText('Code promo'), 'submitEditing');
  expect(send).toHaveBeenCalledTimes(1);
});

test('the toast about a failure goes when the user tries again', async () => {
  const send = jest.fn(async (): Promise<void> => {
    throw new ShownError(NEWS.failure);
  });
  function Refusal() {
    const refuse = useServerAction({ action: send });
    return <Text onPress={() => refuse.run()}>Refuser</Text>;
  }
  render(<Refusal />, { wrapper: Toast });
  fireEvent.press(screen.getByText('Refuser'));
  await screen.findByText(NEWS.failure);
  send.mockResolvedValue(undefined);
  await act(async () => void fireEvent.press(screen.getByText('Refuser')));
  expect(screen.queryByText(NEWS.failure)).toBeNull();
});
