import { Loading } from '@/components/buttons/Loading';
import { useIsTransitionOver } from '@/components/navigation/useIsTransitionOver';
import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { Box } from '@/components/primitives/Box';
import { DO_SCREENS_MOVE } from '@/platform/stack';
import { useAreScreensHeld } from '@/platform/stack/hold';
import { operatingSystem } from '@/platform/system';
import { CommonActions } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { StepForm } from './StepForm';
import type { WizardSettings } from './types';
import { getStepNeighbours, useIsFirstNavigationIndex, useStepNavigation } from './useStepNavigation';
import { WizardScreenContext } from './WizardScreenContext';

export interface WizardBeforeContentProps {
  /** The steps before the current one. */
  previousSteps: string[];
  goToPreviousStep: () => void;
}

export interface WizardScreenProps extends WizardSettings {
  /** Shown above every step. */
  beforeContent?: ComponentType<WizardBeforeContentProps>;
}

/** Renders one step of a wizard, in the stack of `createWizardStack`. */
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
  // While an action runs, stay on a step that leaves the table: paying removes the payment step, and the action still
  // has to open the outcome.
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
  const isContentReady = useIsContentReady();

  return (
    <WizardScreenContext
      value={{ data, stepsValues, setCurrentStepValues, onFinish, onNextStep, setStep, goToPreviousStep }}
    >
      {BeforeContent && <BeforeContent previousSteps={previousSteps} goToPreviousStep={goToPreviousStep} />}
      {isContentReady ? (
        <StepForm key={`form_${route.name}_step_${step}`} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      )}
    </WizardScreenContext>
  );
}

/** Delays the form on Android until the screen transition has ended: rendering it earlier drops frames. */
function useIsContentReady(): boolean {
  const { route } = useStepNavigation();
  // Do not wait for a transition on the first screen of a stack, which has none.
  const isFirst = useIsFirstNavigationIndex();
  return useIsTransitionOver(
    !DO_SCREENS_MOVE ||
      operatingSystem === 'ios' ||
      isFirst ||
      Boolean(route.params.shouldContentBeRenderedByDefault),
  );
}

/** Adds the earlier steps to the stack when a wizard opens at a later step, so that going back works. */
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
    // The current route keeps its key, so its screen is not remounted.
    const rebuiltState = { ...state, index: earlierRoutes.length, routes: [...earlierRoutes, ...routes] };
    navigation.dispatch(CommonActions.reset(rebuiltState));
  });

  // Wait for the first state: a stack that mounts after the start of the app sets it after the effects of its
  // screens.
  useEffect(() => queueMicrotask(() => rebuild()), []);
}
