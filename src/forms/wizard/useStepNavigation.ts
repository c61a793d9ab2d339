import { log } from '@/core/log';
import {
  CommonActions,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { StepParams } from './types';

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
