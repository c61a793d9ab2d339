import { Toast } from '@/components/toast/Toast';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SignInForm } from './SignInForm';

test('after a wrong password, screen readers announce the text that shows', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const answer = { ok: false, status: 401, url: '', headers: new Headers(), json: async () => ({}) };
  globalThis.fetch = async () => answer as Response;

  render(
    <Toast>
      <NavigationContainer>
        <SignInForm />
      </NavigationContainer>
    </Toast>,
  );
  fireEvent.changeText(screen.getByLabelText('Adresse e-mail'), 'sophie@velmaro.test');
  fireEvent.changeText(screen.getByLabelText('Mot de passe'), 'wrong');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Connexion' })));

  const shown = await screen.findByText(/^Mot de passe ou identifiant invalide/);
  expect(shown).toHaveTextContent(announce.mock.lastCall![0], { exact: true });
});
