import { log } from '@/core/log';
import {
  CommonActions,
  type RouteProp,
  StackActions,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { StepParams, WizardData } from './types';

export type StepRoutes = Record<string, StepParams>;

/** The step of the screen, and the way to the others. */
export function useStepNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<StepRoutes>>();
  const route = useRoute<RouteProp<StepRoutes>>();

  const setStep = (step: string) => {
    const params = { ...route.params, step };
    const isVisited = navigation.getState().routes.some((other) => other.params?.step === step);
    if (isVisited) {
      // Screens above the step tell this move from others by its type, and save their values.
      navigation.dispatch(CommonActions.navigate(route.name, params, { pop: true }));
    } else {
      log('WizardScreen', 'Pushing to new step:', step);
      navigation.dispatch(StackActions.push(route.name, params));
    }
  };

  return { navigation, route, step: route.params.step, setStep };
}

interface StepNeighbours {
  previousSteps: string[];
  /** Nothing for the last step. */
  nextStep: string | undefined;
}

/** A step that the table has lost while it was open counts as the one after the last. */
export function getStepNeighbours(data: WizardData, step: string): StepNeighbours {
  const steps = Object.keys(data);
  const index = steps.indexOf(step);
  const position = index === -1 ? steps.length : index;
  return { previousSteps: steps.slice(0, position), nextStep: steps[position + 1] };
}

/** Whether the focused route is the first of its stack. */
export function useIsFirstNavigationIndex(): boolean {
  return useNavigationState(({ index }) => index === 0);
}
