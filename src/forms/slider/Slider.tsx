import { Box } from '@/components/primitives/Box';
import { resolveTokens, SPACING, type TokenProps } from '@/components/primitives/tokens';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { Slider as PlatformSlider } from '@/platform/slider';
import type { SliderProps as PlatformSliderProps } from '@/platform/slider/types';

export interface SliderProps extends PlatformSliderProps, TokenProps<typeof SPACING> {
  /** Writes the bounds that are given below the slider. */
  showMinMaxValues?: boolean;
}

export function Slider({ showMinMaxValues = false, style, ...props }: SliderProps) {
  const theme = useTheme();
  const { tokenStyle, otherProps } = resolveTokens(props, SPACING, theme);
  const { minimumValue, maximumValue } = props;
  const hasBounds = minimumValue !== undefined || maximumValue !== undefined;

  return (
    <>
      <PlatformSlider
        thumbTintColor={theme.colors.sliderThumbTint}
        minimumTrackTintColor={theme.colors.sliderMinimumTrackTint}
        maximumTrackTintColor={theme.colors.sliderMaximumTrackTint}
        {...otherProps}
        style={[tokenStyle, style]}
      />
      {showMinMaxValues && hasBounds && (
        <Box flexDirection="row" justifyContent="space-between">
          <Text fontFamily="bold" marginRight="m">
            {minimumValue}
          </Text>
          <Text fontFamily="bold">{maximumValue}</Text>
        </Box>
      )}
    </>
  );
}
