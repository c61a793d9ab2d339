import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { IconButton } from '@/components/buttons/IconButton';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import type { BoxProps } from '@/components/primitives/Box';
import SwitchIcon from '@assets/icons/switch-locations.svg';
import { useFormContext } from 'react-hook-form';
import { FadeIn, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import type { MainQueriesFormValues } from '@/queries/ridesSearch/criteria/locations';

export function SwitchLocationsButton(props: Omit<BoxProps, 'children'>) {
  const { getValues, setValue } = useFormContext<MainQueriesFormValues>();
  const degrees = useSharedValue(0);
  const rotation = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));

  const switchLocations = () => {
    const [fromLocation, toLocation] = getValues(['fromLocation', 'toLocation']);
    setValue('fromLocation', toLocation ?? null);
    setValue('toLocation', fromLocation ?? null);
    degrees.set(0);
    degrees.set(withSpring(180));
  };

  return (
    <AnimatedBox entering={FadeIn} {...props}>
      <AnimatedBox style={rotation}>
        <IconButton
          icon={SwitchIcon}
          color="secondary"
          aria-label={ACCESSIBILITY_NAMES.switchLocations}
          onPress={switchLocations}
        />
      </AnimatedBox>
    </AnimatedBox>
  );
}
