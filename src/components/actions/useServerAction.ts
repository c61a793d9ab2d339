import { defaultMessage, getErrorMessage, RefusedRequestError } from '@/api/getErrorFromResponse';
import { noteSession } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidate } from '@/queries/invalidate';
import { use, useEffect, useSyncExternalStore } from 'react';
import { useItemMemory } from './itemMemory';
import { BottomModalContext, StackContext } from '../sheets/sheetContexts';
import { useToast } from '../toast/useToast';

export interface ActionState<Variables = unknown> {
  isRunning: boolean;
  /** What it runs with. They stay after a failure, for a form that is filled in again. */
  variables?: Variables;
  /** Why the last run has failed. */
  error: Error | null;
}

export interface ServerAction<Variables = void> extends ActionState<Variables> {
  /** Does nothing while an earlier run lasts. Resolves with whether the server has done it, and never fails. */
  run: (variables: Variables) => Promise<boolean>;
  /** Forgets the last failure. */
  reset: () => void;
  /** For elements that show the action and may outlive whoever made it, such as a sheet; see `useActionState`. */
  source: {
    subscribe: (listener: () => void) => () => void;
    getState: () => ActionState;
    /** From now on the caller shows what goes wrong; returns what ends that. */
    takeFailures: () => () => void;
  };
}

interface ActionSettings<Result, Variables> {
  /** Unwraps its answers (`unwrap`), which throws when the server refuses. */
  action: (variables: Variables) => Promise<Result>;
  /**
   * Caches, toast, next screen. Runs as it was when the button was pressed, also when that has gone from the page. After
   * the end of the session neither this nor `onFailed` runs: the next user of the phone must not read what became of it.
   * `closeSheets` closes the sheets that were open then: the user may have opened another one since.
   */
  onDone?: (result: Result, variables: Variables, closeSheets: () => void) => unknown;
  /** Tells what went wrong in a way of its own. */
  onFailed?: (error: Error, variables: Variables, closeSheets: () => void) => unknown;
  /** Keeps two actions of one list row apart, which else are one: while one runs, the other takes no press. */
  name?: string;
}

const AT_REST: ActionState = { isRunning: false, error: null };

/**
 * The way to change something on the server. It runs once however often it is pressed. What goes wrong shows where the
 * action shows (`ActionError`, which confirmation sheets and forms bring along), or in a toast when nothing shows it.
 */
export function useServerAction<Result, Variables = void>({
  action,
  onDone,
  onFailed,
  name = 'server action',
}: ActionSettings<Result, Variables>): ServerAction<Variables> {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { memory, key } = useItemMemory(name);
  const failuresKey = `${key} failures`;

  const getState = () => (memory.read(key) ?? AT_REST) as ActionState<Variables>;
  const getViewers = () => (memory.read(failuresKey) ?? 0) as number;
  const state = useSyncExternalStore(memory.subscribe, getState);
  const sheets = use(StackContext);

  const tellFailure = (error: Error, variables: Variables, closeSheets: () => void) => {
    if (onFailed) onFailed(error, variables, closeSheets);
    else if (getViewers() === 0) showToast({ type: 'error', title: getErrorMessage(error, t) });
  };
  const run = async (variables: Variables) => {
    if (getState().isRunning) return false;
    memory.write(key, { isRunning: true, variables, error: null });
    const closeSheets = sheets?.noteLayers() ?? (() => {});
    const hasSessionEnded = noteSession();
    const error = await attempt(
      () => action(variables),
      (result) => (hasSessionEnded() ? undefined : onDone?.(result, variables, closeSheets)),
    );
    memory.write(key, error ? { isRunning: false, variables, error } : AT_REST);
    if (hasSessionEnded()) return false;
    if (error) tellFailure(error, variables, closeSheets);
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

/** Another device or person may have changed what is on screen, and the news of it may have been lost. */
const isForThisState = (error: Error | null) =>
  error instanceof RefusedRequestError && [403, 404, 422].includes(error.status);

/** Resolves with why the server has not done it. */
async function attempt<Result>(
  action: () => Promise<Result>,
  onDone: (result: Result) => unknown,
): Promise<Error | null> {
  let result: Result;
  try {
    result = await action();
  } catch (error) {
    return error instanceof Error ? error : new Error(defaultMessage);
  }

  try {
    await onDone(result);
  } catch (error) {
    // The server has done it: to ask the user for another try would be wrong.
    ErrorMonitoring.exception(error);
  }
  return null;
}

/** The state of an action that somebody else has made. */
export function useActionState({ source }: Pick<ServerAction, 'source'>): ActionState {
  return useSyncExternalStore(source.subscribe, source.getState);
}

/** Why the action has failed, for whoever shows it: there is no toast then. */
export function useActionError({ source }: Pick<ServerAction, 'source'>): Error | null {
  // Nobody reads what a sheet says on its way out.
  const isGoing = use(BottomModalContext)?.isClosing ?? false;
  useEffect(() => (isGoing ? undefined : source.takeFailures()), [isGoing, source]);
  return useSyncExternalStore(source.subscribe, source.getState).error;
}
