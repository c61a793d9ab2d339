import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { useAreScreensHeld } from '@/platform/stack/hold';
import {
  type NavigationAction,
  type Router,
  type StackNavigationState,
  useNavigation,
} from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { StepFormsContext } from './StepFormsContext';
import type { StepParams } from './types';
import type { StepRoutes } from './useStepNavigation';

/**
 * Creates the stack navigator of a wizard. All steps share one route name and differ by the parameter `step`.
 * `StepScreen` has to render a `WizardScreen`.
 */
export function createWizardStack(routeName: string, StepScreen: ComponentType) {
  const { Navigator, Screen } = createStackNavigator<StepRoutes>();

  return function WizardStack({ initialParams }: { initialParams: StepParams }) {
    const navigation = useNavigation();
    const isHeld = useAreScreensHeld();
    useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [isHeld, navigation]);

    const [forms] = useState(() => new Map<string, UseFormReturn>());
    return (
      <StepFormsContext value={forms}>
        <Navigator UNSTABLE_router={keepOneBrowserEntry}>
          <Screen
            name={routeName}
            component={StepScreen}
            initialParams={initialParams}
            options={{ gestureEnabled: !isHeld }}
            // One screen for each step: navigating to a visited step returns to its screen.
            getId={({ params }) => params.step}
          />
        </Navigator>
      </StepFormsContext>
    );
  };
}

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<StepRoutes>, Action>;

/**
 * Keeps a wizard at one entry of the browser's history, whatever the number of its routes. Every press of the
 * browser's back button then reaches the wizard, also at a resumed step, which has no entries for the steps before
 * it.
 */
function keepOneBrowserEntry<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getInitialState: (options) => ({ ...router.getInitialState(options), history: [] }),
    getRehydratedState: (state, options) => ({ ...router.getRehydratedState(state, options), history: [] }),
  };
}
