import { toDay } from '@/core/days';
import { focusManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

const subscribe = (onChange: () => void) => focusManager.subscribe(onChange);
const getToday = () => toDay(new Date());

/** The current day. Renders the caller again when the user returns to the app on another day. */
export function useToday(): string {
  return useSyncExternalStore(subscribe, getToday);
}
