import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { type Context, type ReactElement, use, useState } from 'react';
import { FormProvider, useFormContext } from 'react-hook-form';

const screenContexts: Context<unknown>[] = [];

/** Makes a context of a screen available in the screen's sheets, which are rendered outside the screen. */
export function handOnToSheets<Value>(context: Context<Value>): Context<Value> {
  screenContexts.push(context as Context<unknown>);
  return context;
}

handOnToSheets(NavigationContainerRefContext);
handOnToSheets(NavigationContext);
handOnToSheets(NavigationRouteContext);

/** Returns a function that wraps an element in the contexts of the caller's screen. */
export function useScreenContexts(): (element: ReactElement) => ReactElement {
  // Keep the contexts of the first render: if a lazily loaded screen added one, React would remount the element.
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
