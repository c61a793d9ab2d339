import { Toast } from '@/components/toast/Toast';
import { USE_CURRENT_USER_QUERY_KEY } from '@/queries/invalidate';
import { queryClient } from '@/queries/queryClient';
import { handleSecretsSet } from '@/session/sessionHeaders';
import { answerWith } from '@/testing/answers';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SignInForm } from './SignInForm';

async function signIn() {
  render(
    <Toast>
      <NavigationContainer>
        <SignInForm />
      </NavigationContainer>
    </Toast>,
  );
  fireEvent.changeText(screen.getByLabelText('Adresse e-mail'), 'sophie@velmaro.test');
  fireEvent.changeText(screen.getByLabelText('Mot de passe'), 'Velmaro1!');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Connexion' })));
}

test('after a wrong password, screen readers announce the text that shows', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  answerWith(() => 401);
  await signIn();
  const shown = await screen.findByText(/^Mot de passe ou identifiant invalide/);
  expect(shown).toHaveTextContent(announce.mock.lastCall![0], { exact: true });
});

test('after a sign-in with another service that stopped half-way, the password signs in', async () => {
  handleSecretsSet({ accessToken: 'half-way', client: 'c', expiry: '9', uid: 'u' });
  const sophie = { id: 1, firstname: 'Sophie' };
  answerWith(() => ({ data: sophie }));
  await signIn();
  await waitFor(() => expect(queryClient.getQueryData([USE_CURRENT_USER_QUERY_KEY])).toEqual(sophie));
});
