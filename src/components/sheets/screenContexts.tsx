import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { type Context, type ReactElement, use, useState } from 'react';
import { FormProvider, useFormContext } from 'react-hook-form';

const screenContexts: Context<unknown>[] = [];

/** Lets the sheets of a screen read one of its contexts, although they are drawn over all screens. */
export function handOnToSheets<Value>(context: Context<Value>): Context<Value> {
  screenContexts.push(context as Context<unknown>);
  return context;
}

handOnToSheets(NavigationContainerRefContext);
handOnToSheets(NavigationContext);
handOnToSheets(NavigationRouteContext);

/** Returns what puts an element, wherever it is drawn, among the contexts of the caller's screen. */
export function useScreenContexts(): (element: ReactElement) => ReactElement {
  // Always the same ones: one more, from a screen that is loaded meanwhile, would mount the element anew.
  const [contexts] = useState(() => [...screenContexts]);
  const values: unknown[] = [];
  for (const context of contexts) values.push(use(context));
  const form = useFormContext();

  return (element) =>
    contexts.reduce(
      (inner, Context, index) => <Context value={values[index]}>{inner}</Context>,
      form ? <FormProvider {...form}>{element}</FormProvider> : element,
    );
}
