import { Loading } from '@/components/buttons/Loading';
import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { Box } from '@/components/primitives/Box';
import { DO_SCREENS_MOVE } from '@/platform/stack';
import { useAreScreensHeld } from '@/platform/stack/hold';
import { operatingSystem } from '@/platform/system';
import { CommonActions } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StepForm } from './StepForm';
import type { WizardSettings } from './types';
import { getStepNeighbours, useIsFirstNavigationIndex, useStepNavigation } from './useStepNavigation';
import { WizardScreenContext } from './WizardScreenContext';

export interface WizardBeforeContentProps {
  /** The steps before the current one, in their order. */
  previousSteps: string[];
  goToPreviousStep: () => void;
}

export interface WizardScreenProps extends WizardSettings {
  /** Stands above the content of every step. */
  beforeContent?: ComponentType<WizardBeforeContentProps>;
}

/** One step of a wizard: the only screen of a stack, once for every visited step. */
export function WizardScreen({
  data,
  stepsValues,
  setCurrentStepValues,
  onFinish,
  onNextStep,
  beforeContent: BeforeContent,
}: WizardScreenProps) {
  const { route, step, setStep } = useStepNavigation();
  const { previousSteps } = getStepNeighbours(data, step);
  const previousStep = previousSteps.at(-1);

  const goToPreviousStep = () => {
    if (previousStep !== undefined) setStep(previousStep);
  };

  useRebuiltHistory(previousSteps);
  // What ends an action may also take its step out of the table: nothing is left to pay.
  const isHeld = useAreScreensHeld();
  const isGone = !isHeld && !(step in data);
  const leaveGoneStep = useEffectEvent(goToPreviousStep);
  useEffect(() => {
    if (isGone) leaveGoneStep();
  }, [isGone]);

  useHardwareBackPress(() => {
    goToPreviousStep();
    return previousStep !== undefined;
  });
  const isContentDrawn = useIsContentDrawn();

  return (
    <WizardScreenContext
      value={{ data, stepsValues, setCurrentStepValues, onFinish, onNextStep, setStep, goToPreviousStep }}
    >
      {BeforeContent && <BeforeContent previousSteps={previousSteps} goToPreviousStep={goToPreviousStep} />}
      {isContentDrawn ? (
        <StepForm key={`form_${route.name}_step_${step}`} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      )}
    </WizardScreenContext>
  );
}

/** On Android a form that is drawn while its screen slides in makes the movement stumble: it waits for the end. */
function useIsContentDrawn(): boolean {
  const { navigation, route } = useStepNavigation();
  // The first screen of a stack comes without a transition.
  const isFirst = useIsFirstNavigationIndex();
  const [isDrawn, setIsDrawn] = useState(
    !DO_SCREENS_MOVE ||
      operatingSystem === 'ios' ||
      isFirst ||
      Boolean(route.params.shouldContentBeRenderedByDefault),
  );

  useLayoutEffect(() => {
    if (isDrawn) return undefined;
    return navigation.addListener('transitionEnd', () => setIsDrawn(true));
  }, [isDrawn, navigation]);

  return isDrawn;
}

/** Puts the earlier steps beneath a wizard that opens at a later one, as if the user had walked through them. */
function useRebuiltHistory(previousSteps: string[]): void {
  const { navigation, route } = useStepNavigation();
  const isFirst = useIsFirstNavigationIndex();

  const rebuild = useEffectEvent(() => {
    if (!isFirst || previousSteps.length === 0) return;
    const { routes, ...state } = navigation.getState();
    const earlierRoutes = previousSteps.map((step) => ({
      name: route.name,
      params: { ...route.params, step, shouldContentBeRenderedByDefault: true },
    }));
    // The current route keeps its key, and with it its screen.
    const rebuiltState = { ...state, index: earlierRoutes.length, routes: [...earlierRoutes, ...routes] };
    navigation.dispatch(CommonActions.reset(rebuiltState));
  });

  // A stack that is mounted after the app has started tells its first state once its screens are there.
  useEffect(() => queueMicrotask(() => rebuild()), []);
}
