import { getErrorMessage, RefusedRequestError } from '@/api/getErrorFromResponse';
import { reportFault } from '@/api/reportFault';
import { noteUser } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidate } from '@/queries/invalidate';
import { use, useEffect, useSyncExternalStore } from 'react';
import { useItemMemory } from './itemMemory';
import { BottomModalContext, StackContext } from '../sheets/sheetContexts';
import { useToast } from '../toast/useToast';

export interface ActionState<Variables = unknown> {
  isRunning: boolean;
  /** The variables of the current run. They stay after a failure, so that a form can be filled in again. */
  variables?: Variables;
  /** The error of the last run, null if it succeeded. */
  error: Error | null;
}

export interface ServerAction<Variables = void> extends ActionState<Variables> {
  /**
   * Runs the action, unless an earlier run is still under way. Resolves with whether the server did what was asked;
   * never rejects.
   */
  run: (variables: Variables) => Promise<boolean>;
  /** Clears the error. */
  reset: () => void;
  /**
   * The state of the action for components that outlive the caller of `useServerAction`, such as sheets. See
   * `useActionState`.
   */
  source: {
    subscribe: (listener: () => void) => () => void;
    getState: () => ActionState;
    /** Says that the caller shows errors, so that no toast does. Returns a function that ends this. */
    takeFailures: () => () => void;
  };
}

interface Circumstances<Variables> {
  variables: Variables;
  /** Closes the sheets that were open at the press, and none that the user has opened since. */
  closeSheets: () => void;
}

export interface ActionSettings<Result, Variables> {
  /** Calls the server and throws if it refuses, see `unwrap`. */
  action: (variables: Variables) => Promise<Result>;
  /**
   * Updates caches, shows a toast, opens the next screen. The callback of the render in which the button was pressed
   * runs, even if the button has unmounted. If the user has signed out, neither this nor `onFailed` runs: the next user
   * of the phone must not read the news of the last one.
   */
  onDone?: (outcome: { result: Result } & Circumstances<Variables>) => unknown;
  /** Called with the error when the action fails, in place of the usual toast. */
  onFailed?: (outcome: { error: Error } & Circumstances<Variables>) => unknown;
  /** Needed if a list row has several actions: those without a name share one state, so that only one runs. */
  name?: string;
}

const AT_REST: ActionState = { isRunning: false, error: null };

/**
 * Changes something on the server. Further presses are ignored while the action runs. An error shows in the action's
 * `ActionError`, which confirmation sheets and forms include, or else in a toast.
 */
export function useServerAction<Result, Variables = void>({
  action,
  onDone,
  onFailed,
  name = 'server action',
}: ActionSettings<Result, Variables>): ServerAction<Variables> {
  const { t } = useTranslation();
  const { showToast, dismissToast } = useToast();
  const { memory, key } = useItemMemory(name);
  const failuresKey = `${key} failures`;

  const getState = () => (memory.read(key) ?? AT_REST) as ActionState<Variables>;
  const getViewers = () => (memory.read(failuresKey) ?? 0) as number;
  const state = useSyncExternalStore(memory.subscribe, getState);
  const sheets = use(StackContext);

  const reportFailure = (error: Error, circumstances: Circumstances<Variables>) => {
    if (onFailed) onFailed({ error, ...circumstances });
    else if (getViewers() === 0) showToast({ type: 'error', title: getErrorMessage(error, t) });
  };
  const run = async (variables: Variables) => {
    if (getState().isRunning) return false;
    // The toast about the last failure would seem to be about this run.
    if (getState().error && getViewers() === 0) dismissToast();
    memory.write(key, { isRunning: true, variables, error: null });
    const circumstances = { variables, closeSheets: sheets?.noteLayers() ?? (() => {}) };
    const hasLeft = noteUser();
    const error = await attempt(
      () => action(variables),
      (result) => (hasLeft() ? undefined : onDone?.({ result, ...circumstances })),
    );
    memory.write(key, error ? { isRunning: false, variables, error } : AT_REST);
    if (hasLeft()) return false;
    if (error) reportFailure(error, circumstances);
    if (isForThisState(error)) void invalidate();
    return !error;
  };

  return {
    ...state,
    run,
    reset: () => {
      if (!getState().isRunning) memory.write(key, AT_REST);
    },
    source: {
      subscribe: memory.subscribe,
      getState,
      takeFailures: () => {
        memory.write(failuresKey, getViewers() + 1);
        return () => memory.write(failuresKey, getViewers() - 1);
      },
    },
  };
}

/**
 * Whether the screen may show an outdated state. Another device or user may have changed it, and the event was lost.
 */
const isForThisState = (error: Error | null) =>
  error instanceof RefusedRequestError && [403, 404, 422].includes(error.status);

/** Resolves with the error of `action`, or null. */
async function attempt<Result>(
  action: () => Promise<Result>,
  onDone: (result: Result) => unknown,
): Promise<Error | null> {
  let result: Result;
  try {
    result = await action();
  } catch (error) {
    reportFault(error);
    return error instanceof Error ? error : new Error(String(error));
  }

  try {
    await onDone(result);
  } catch (error) {
    // The server has done what was asked. Only report this error: a message would make the user try again.
    ErrorMonitoring.exception(error);
  }
  return null;
}

/** The state of an action that another component has created. */
export function useActionState({ source }: Pick<ServerAction, 'source'>): ActionState {
  return useSyncExternalStore(source.subscribe, source.getState);
}

/** The error of an action, for components that show it. While one is mounted, errors show no toast. */
export function useActionError({ source }: Pick<ServerAction, 'source'>): Error | null {
  // An error inside a closing sheet would not be read: let the toast show it.
  const isGoing = use(BottomModalContext)?.isClosing ?? false;
  useEffect(() => (isGoing ? undefined : source.takeFailures()), [isGoing, source]);
  return useSyncExternalStore(source.subscribe, source.getState).error;
}
