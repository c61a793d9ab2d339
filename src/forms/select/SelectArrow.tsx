import { TEXT_FIELD_HORIZONTAL_PADDING } from '@/components/fields/textFieldConstants';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import DropDownIcon from '@assets/icons/drop-down.svg';
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

const ARROW_WIDTH = 12;
const ARROW_HEIGHT = 7;

/** Turns half a circle while the sheet rises from -1, where it is closed, to 0. */
export function SelectArrow({ sheetPosition }: { sheetPosition: SharedValue<number> }) {
  const rotation = useAnimatedStyle(() => {
    const degrees = interpolate(sheetPosition.get(), [-1, 0], [0, -180], Extrapolation.CLAMP);
    return { transform: [{ rotate: `${degrees}deg` }] };
  });

  return (
    <AnimatedBox marginRight={TEXT_FIELD_HORIZONTAL_PADDING} style={rotation}>
      <SvgIcon icon={DropDownIcon} width={ARROW_WIDTH} height={ARROW_HEIGHT} />
    </AnimatedBox>
  );
}
