import type { User } from '@/api/records/user';
import { renderHook } from '@testing-library/react-native';
import { act } from 'react';
import { useRegisterStepsValues } from './useRegisterStepsValues';

const ACCOUNT = { id: 7, email: 'camille@velmaro.test', role: 'customer', customer_role: null } as User;

test('an account with the typed address answers what was not answered before it came', () => {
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
    // Which nobody has told.
    senderOrRider: { kind: undefined },
    customerOrPro: { kind: 'customer' },
  });
});

test('an account that is finished keeps its role, and says so where another one was chosen since', () => {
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
