import { hashKey } from '@tanstack/react-query';
import { use, useDeferredValue } from 'react';
import { Button, type ButtonProps } from '../buttons/Button';
import { BottomModalContext } from '../sheets/sheetContexts';
import { type ServerAction, useActionState } from './useServerAction';

type ActionButtonProps<Variables = void> = Omit<ButtonProps, 'onPress' | 'loading' | 'busy'> & {
  action: ServerAction<Variables>;
  /** Closes the surrounding sheet once the action has succeeded. */
  closesSheet?: boolean;
  // Buttons with different variables may share an action: only the pressed one shows the spinner, all are disabled.
} & ([Variables] extends [void] ? { variables?: undefined } : { variables: NoInfer<Variables> });

/** Runs a server action, and shows a spinner while it runs. */
export function ActionButton<Variables = void>({
  action,
  variables,
  closesSheet = false,
  ...props
}: ActionButtonProps<Variables>) {
  const state = useActionState(action);
  // Defer the state, so that fast actions show no spinner.
  const shownState = useDeferredValue(state);
  // The surrounding sheet, null outside of sheets.
  const sheet = use(BottomModalContext);

  const press = async () => {
    const isDone = await action.run(variables as Variables);
    if (isDone && closesSheet) sheet?.dismiss();
  };

  return (
    <Button
      loading={
        shownState.isRunning &&
        (variables === undefined || hashKey([shownState.variables]) === hashKey([variables]))
      }
      busy={state.isRunning}
      onPress={press}
      {...props}
    />
  );
}
