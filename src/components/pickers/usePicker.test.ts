import { Toast } from '../toast/Toast';
import { act, renderHook, screen } from '@testing-library/react-native';
import { usePicker } from './usePicker';

test('a toast is shown when a picker fails', async () => {
  const { result } = renderHook(usePicker, { wrapper: Toast });
  await act(() => result.current.runPicker(async () => {}));
  expect(screen.queryByRole('alert')).toBeNull();
  await act(() => result.current.runPicker(() => Promise.reject(new Error('The photo is in the cloud.'))));
  expect(screen.getByRole('alert')).toHaveTextContent(/^Une erreur s'est produite/);
});
