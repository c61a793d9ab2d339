import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useRidesSearchStore } from './store/useRidesSearchStore';

/** Hides the list while a ride is focused on the map, and lets the back button end either. */
export function useListDisplay(): void {
  const navigation = useNavigation();
  const { isListDisplayed, setIsListDisplayed, hasFocusedRide, blurFocusedRide } = useRidesSearchStore(
    (state) => ({
      isListDisplayed: state.isListDisplayed,
      setIsListDisplayed: state.setIsListDisplayed,
      hasFocusedRide: state.focusedRideInfos !== null,
      blurFocusedRide: state.blurFocusedRide,
    }),
  );

  useEffect(() => setIsListDisplayed(!hasFocusedRide), [hasFocusedRide, setIsListDisplayed]);

  useHardwareBackPress(() => {
    if (!isListDisplayed && hasFocusedRide) blurFocusedRide();
    else if (navigation.canGoBack()) return false;
    else setIsListDisplayed(!isListDisplayed);
    return true;
  });
}
