import type { User } from '@/api/records/user';
import { completeByDefaults } from '@/forms/wizard/stepValues';
import { useState } from 'react';
import { getDefaultRegisterStepsValues } from './getDefaultRegisterStepsValues';
import type { RegisterStepsValues } from './registerSteps';

interface Registration {
  userId: number | undefined;
  /** Changes when somebody else registers, whose forms start anew. */
  key: number;
  stepsValues: RegisterStepsValues;
}

/**
 * The saved values of the steps. They stay when a visitor's own account comes into being and when its record changes;
 * another user who signs in on the way brings their own.
 */
export function useRegisterStepsValues(currentUser: User | null) {
  const [registration, setRegistration] = useState<Registration>(() => ({
    userId: currentUser?.id,
    key: 0,
    stepsValues: getDefaultRegisterStepsValues(currentUser),
  }));
  const { userId, key, stepsValues } = registration;

  if (currentUser && currentUser.id !== userId) {
    const toldByAccount = getDefaultRegisterStepsValues(currentUser);
    setRegistration(
      isOwnAccount(currentUser, stepsValues)
        ? {
            ...registration,
            userId: currentUser.id,
            // An account made elsewhere may come before all its questions were answered here.
            stepsValues: completeByDefaults(withoutPasswords(stepsValues), toldByAccount),
          }
        : { userId: currentUser.id, key: key + 1, stepsValues: toldByAccount },
    );
  }

  const setStepsValues = (change: (newest: RegisterStepsValues) => RegisterStepsValues) =>
    setRegistration((newest) => ({ ...newest, stepsValues: change(newest.stepsValues) }));

  return { key, stepsValues, setStepsValues };
}

/** Whether the user has the address that was typed. */
function isOwnAccount(user: User, { email }: RegisterStepsValues): boolean {
  return email?.email.trim().toLowerCase() === user.email.toLowerCase();
}

/** They have served. */
function withoutPasswords({ informations, ...others }: RegisterStepsValues): RegisterStepsValues {
  if (!informations) return others;
  return { ...others, informations: { ...informations, password: '', passwordConfirmation: '' } };
}
