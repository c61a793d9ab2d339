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

/** The step of this screen, and `setStep` to open another one. */
export function useStepNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<StepRoutes>>();
  const route = useRoute<RouteProp<StepRoutes>>();

  const setStep = (step: string) => {
    const params = { ...route.params, step };
    const isVisited = navigation.getState().routes.some((other) => other.params?.step === step);
    if (isVisited) {
      // Use the type "NAVIGATE": `StepForm` saves the values of the closing steps for actions of this type.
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
  /** The step after this one, undefined for the last step. */
  nextStep: string | undefined;
}

/** A step that has left the table while it was open counts as following the last one. */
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
