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
