import { applicationStore } from '@/core/applicationStore';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { keepInterruptedRegistration } from './interruptedRegistration';
import type { OpenStep } from './RegisterStackContext';
import type { RegisterStepsValues } from './registerSteps';

/** Keeps the registration when its screen goes although the user has neither left nor finished it. */
export function useKeptRegistration(stepsValues: RegisterStepsValues) {
  const navigation = useNavigation();
  const openStep = useRef<OpenStep>(null);

  const keep = useEffectEvent((isLeft: boolean) => {
    const { profile } = applicationStore.getState();
    const isFinished = profile?.sign_up_finished && profile.phone_verified;
    if (isLeft || isFinished || !openStep.current) return;
    const { step, getValues } = openStep.current;
    keepInterruptedRegistration({
      userId: profile?.id,
      step,
      stepsValues: { ...stepsValues, [step]: getValues() },
    });
  });

  useEffect(() => {
    let isLeft = false;
    keepInterruptedRegistration(null);
    const removeListener = navigation.addListener('beforeRemove', () => {
      isLeft = true;
    });
    return () => {
      removeListener();
      keep(isLeft);
    };
  }, [navigation]);

  return (newlyOpen: OpenStep) => {
    openStep.current = newlyOpen;
  };
}
