import { Toast } from '../toast/Toast';
import { act, renderHook, screen } from '@testing-library/react-native';
import { usePicker } from './usePicker';

test('a toast is shown when a picker fails', async () => {
  const { result, rerender } = renderHook(usePicker, { wrapper: Toast, initialProps: async () => {} });
  await act(() => result.current.onPress());
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(() => Promise.reject(new Error('The photo is in the cloud.')));
  await act(() => result.current.onPress());
  expect(screen.getByRole('alert')).toHaveTextContent(/^Une erreur s'est produite/);
});
