import { createStackNavigator } from '@/platform/stack';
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

/** The stack of a wizard: one screen, which draws `WizardScreen`, once for every visited step. */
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
            // Going to a step that has been visited returns to its screen.
            getId={({ params }) => params.step}
          />
        </Navigator>
      </StepFormsContext>
    );
  };
}

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<StepRoutes>, Action>;

/**
 * The browser's history counts a stack by its routes, or by its `history` where it has one. A wizard that stays one
 * entry gets every press of the browser's back button, also for steps that were never walked through.
 */
function keepOneBrowserEntry<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getInitialState: (options) => ({ ...router.getInitialState(options), history: [] }),
    getRehydratedState: (state, options) => ({ ...router.getRehydratedState(state, options), history: [] }),
  };
}
