import { Anchor } from '@/components/page/Anchor';
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { AuthenticationRoutes } from './authenticationRoutes';

/** The words of an error text that lead to registration. */
export function ErrorRegisterLink({ children }: { children?: ReactNode }) {
  const { navigate } = useNavigation<NavigationProp<AuthenticationRoutes>>();

  return (
    <Anchor variant="bodySmall" color="error" onPress={() => navigate('RegisterStack')}>
      {children}
    </Anchor>
  );
}
