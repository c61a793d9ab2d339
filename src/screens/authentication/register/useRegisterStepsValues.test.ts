import type { User } from '@/api/records/user';
import { renderHook } from '@testing-library/react-native';
import { act } from 'react';
import { useRegisterStepsValues } from './useRegisterStepsValues';

const ACCOUNT = { id: 7, email: 'camille@velmaro.test', role: 'customer', customer_role: null } as User;

test('signing in to the account of the typed e-mail address prefills the steps without an answer', () => {
  const { result, rerender } = renderHook(({ user }: { user: User | null }) => useRegisterStepsValues(user), {
    initialProps: { user: null as User | null },
  });
  act(() =>
    result.current.setStepsValues(() => ({
      email: { email: 'Camille@velmaro.test ', acceptCgu: true, notificationNewsletter: true },
      senderOrRider: { kind: undefined },
    })),
  );
  rerender({ user: ACCOUNT });

  expect(result.current.key).toBe(0);
  expect(result.current.stepsValues).toMatchObject({
    email: { acceptCgu: true },
    // The question stays open: neither the wizard nor the account has an answer.
    senderOrRider: { kind: undefined },
    customerOrPro: { kind: 'customer' },
  });
});

test('the role of a finished account replaces another one that was chosen in the wizard', () => {
  const { result, rerender } = renderHook(({ user }: { user: User | null }) => useRegisterStepsValues(user), {
    initialProps: { user: null as User | null },
  });
  act(() =>
    result.current.setStepsValues(() => ({
      email: { email: ACCOUNT.email, acceptCgu: true, notificationNewsletter: true },
      senderOrRider: { kind: 'rider' },
      customerOrPro: { kind: 'pro' },
    })),
  );
  rerender({ user: { ...ACCOUNT, customer_role: 'sender', sign_up_finished: true } });

  expect(result.current.stepsValues).toMatchObject({
    senderOrRider: { kind: 'sender' },
    customerOrPro: { kind: 'customer' },
  });
});
