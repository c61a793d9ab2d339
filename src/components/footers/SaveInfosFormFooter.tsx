import { useTranslation } from '@/i18n/useTranslation';
import { operatingSystem } from '@/platform/system';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ActionButton } from '../actions/ActionButton';
import { ActionError } from '../actions/ActionError';
import type { ServerAction } from '../actions/useServerAction';
import { CONTENT_WIDTH } from '../page/contentWidth';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';

const FADE_DURATION = 300;

interface SaveInfosFormFooterProps {
  /** What saves the form; see `useFormAction`. */
  action: ServerAction;
}

/** Floats over the end of a form; on iOS it follows the keyboard. */
export function SaveInfosFormFooter({ action }: SaveInfosFormFooterProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'saveInfosFormFooter' });
  const { spacing } = useTheme();
  const keyboardHeight = useKeyboardHeight();
  const followedHeight = operatingSystem === 'ios' ? keyboardHeight : 0;

  const opacity = useSharedValue(1);
  const isLifted = followedHeight > 0;
  useEffect(() => {
    opacity.set(isLifted ? 0 : 1);
    if (isLifted) opacity.set(withTiming(1, { duration: FADE_DURATION }));
  }, [isLifted, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <AnimatedBox
      position="absolute"
      bottom={0}
      left={0}
      width="100%"
      pointerEvents="box-none"
      style={[fade, { paddingBottom: spacing.m + followedHeight }]}
    >
      <Box paddingHorizontal="sToM" pointerEvents="box-none" style={CONTENT_WIDTH}>
        <ActionError action={action} marginBottom="sToM" />
        <ActionButton action={action} variant="containedShadowed">
          {t('label')}
        </ActionButton>
      </Box>
    </AnimatedBox>
  );
}

/** 0 while no keyboard is shown. */
function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return height;
}
