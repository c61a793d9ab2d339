import { useNavigationState } from '@react-navigation/native';

/** Whether the focused route is the first of its stack. */
export function useIsFirstNavigationIndex(): boolean {
  return useNavigationState(({ index }) => index === 0);
}
