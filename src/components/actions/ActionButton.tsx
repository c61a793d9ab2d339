import { hashKey } from '@tanstack/react-query';
import { use, useDeferredValue, useState } from 'react';
import { Button, type ButtonProps } from '../buttons/Button';
import { BottomModalContext } from '../sheets/sheetContexts';
import { type ServerAction, useActionState } from './useServerAction';

export type ActionButtonProps<Variables = void> = Omit<ButtonProps, 'onPress' | 'loading' | 'busy'> & {
  action: ServerAction<Variables>;
  /** Closes the sheet around the button once the server has done it. */
  closesSheet?: boolean;
  // Buttons with different variables share an action: one turns, and none takes a press.
} & ([Variables] extends [void] ? { variables?: undefined } : { variables: NoInfer<Variables> });

/** Runs a server action, and shows that it runs. */
export function ActionButton<Variables = void>({
  action,
  variables,
  closesSheet = false,
  ...props
}: ActionButtonProps<Variables>) {
  const state = useActionState(action);
  // What is done at once shows no spinner.
  const shownState = useDeferredValue(state);
  // There is none around the buttons of people who are not signed in.
  const sheet = use(BottomModalContext);
  const [isClosing, setIsClosing] = useState(false);

  const press = async () => {
    const isDone = await action.run(variables as Variables);
    if (!isDone || !closesSheet) return;
    setIsClosing(true);
    sheet?.dismiss();
  };

  return (
    <Button
      loading={
        shownState.isRunning &&
        (variables === undefined || hashKey([shownState.variables]) === hashKey([variables]))
      }
      busy={state.isRunning || isClosing}
      onPress={press}
      {...props}
    />
  );
}
