import DoneIcon from '@assets/icons/check.svg';
import type { ReactNode } from 'react';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { Box } from '../primitives/Box';
import { type SvgComponent, SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import type { DisplayedStep } from './types';

export const PROGRESSION_STEPPER_CIRCLE_DIMENSION = 28;

const ICON_SIZE = 16;
const LABEL_WIDTH = 100;
/** The labels grow with the system's text size up to this factor. Beyond it, they would overlap. */
const MAX_ENLARGEMENT = 1.2;

interface StepCircleProps {
  step: DisplayedStep;
  isPast: boolean;
  isCurrent: boolean;
  canBePressed: boolean;
  onPress: () => void;
}

export function StepCircle({ step, isPast, isCurrent, canBePressed, onPress }: StepCircleProps) {
  const { background, contrast } = getProgressionStepperColors({ isPast, isCurrent });
  const content = (
    <>
      <SvgIcon
        icon={getIcon({ isPast, currentStepIcon: step.icon })}
        width={ICON_SIZE}
        height={ICON_SIZE}
        color={contrast}
      />
      <StepLabel color={contrast}>{step.label}</StepLabel>
    </>
  );
  const circleProps = {
    // Browsers tell the current step by `aria-current`, phones by `selected`.
    'aria-current': isCurrent ? ('step' as const) : undefined,
    accessibilityState: isCurrent ? { selected: true } : undefined,
    accessible: true,
    width: PROGRESSION_STEPPER_CIRCLE_DIMENSION,
    height: PROGRESSION_STEPPER_CIRCLE_DIMENSION,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: background,
    style: { borderRadius: PROGRESSION_STEPPER_CIRCLE_DIMENSION / 2 },
  } as const;

  return canBePressed ? (
    <PressableHighlight aria-label={step.label} hitSlop={8} onPress={onPress} {...circleProps}>
      {content}
    </PressableHighlight>
  ) : (
    <Box {...circleProps}>{content}</Box>
  );
}

function StepLabel({
  color,
  children,
}: {
  color: Parameters<typeof SvgIcon>[0]['color'];
  children: ReactNode;
}) {
  const { spacing } = useTheme();
  return (
    <Box
      position="absolute"
      bottom={-(PROGRESSION_STEPPER_CIRCLE_DIMENSION / 2 + spacing.sToM)}
      width={LABEL_WIDTH}
      alignItems="center"
    >
      <Text variant="bodySmall" customColor={color} numberOfLines={1} maxFontSizeMultiplier={MAX_ENLARGEMENT}>
        {children}
      </Text>
    </Box>
  );
}

interface StepState {
  isPast: boolean;
  isCurrent: boolean;
}

function getIcon({
  isPast,
  currentStepIcon,
}: {
  isPast: boolean;
  currentStepIcon: SvgComponent;
}): SvgComponent {
  return isPast ? DoneIcon : currentStepIcon;
}

function getProgressionStepperColors({ isPast, isCurrent }: StepState): {
  background: ColorRole;
  contrast: ColorRole;
} {
  if (isPast) return { background: 'secondary', contrast: 'primary' };
  const state = isCurrent ? 'Current' : 'Future';
  return {
    background: `progressionStepper${state}ItemBackgroundColor`,
    contrast: `progressionStepper${state}ItemContrastColor`,
  };
}
