import { createStackNavigator } from '@/platform/stack';
import type { ComponentType } from 'react';
import { keepOneBrowserEntry } from './keepOneBrowserEntry';
import type { StepParams } from './types';
import type { StepRoutes } from './useStepNavigation';

/** The stack of a wizard: one screen, which draws `WizardScreen`, once for every visited step. */
export function createWizardStack(routeName: string, StepScreen: ComponentType) {
  const { Navigator, Screen } = createStackNavigator<StepRoutes>();

  return function WizardStack({ initialParams }: { initialParams: StepParams }) {
    return (
      <Navigator UNSTABLE_router={keepOneBrowserEntry}>
        <Screen
          name={routeName}
          component={StepScreen}
          initialParams={initialParams}
          // Going to a step that has been visited returns to its screen.
          getId={({ params }) => params.step}
        />
      </Navigator>
    );
  };
}
