import { operatingSystem } from '@/platform/system';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PressHandler } from '../buttons/usePressOnce';
import { Box, type BoxProps } from '../primitives/Box';
import { isPlainText } from '../primitives/isPlainText';
import { useTheme } from '../theme/useTheme';
import { CONTENT_WIDTH } from './contentWidth';
import { FadeBelow } from './EdgeFade';
import { GoBackTouchable } from './GoBackTouchable';
import { ScreenHeaderTitle } from './ScreenHeaderTitle';

export interface ScreenHeaderProps extends BoxProps {
  /** The title: a text, which is smaller beside a back button, or an element. */
  label?: ReactNode;
  showGoBackTouchable?: boolean;
  /** Replaces the default action of the back button. */
  onGoBackTouchablePress?: PressHandler;
  goBackTouchableTestID?: string;
  /** The greatest width of the page, margins included, if it differs from `CONTENT_WIDTH`. */
  contentWidth?: number;
  /** Whether the screen is presented as a modal. */
  inModal?: boolean;
  /** The screen's actions, on the right. */
  children?: ReactNode;
}

export function ScreenHeader({
  label,
  showGoBackTouchable,
  onGoBackTouchablePress,
  goBackTouchableTestID,
  contentWidth = CONTENT_WIDTH.maxWidth,
  inModal = false,
  children,
  style,
  ...props
}: ScreenHeaderProps) {
  const { left, right } = useSafeAreaInsets();
  const paddingTop = useTopInset(inModal);

  return (
    <>
      <Box
        width="100%"
        paddingBottom="s"
        style={[{ paddingTop, paddingLeft: left, paddingRight: right }, style]}
        {...props}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          paddingHorizontal="m"
          style={{ ...CONTENT_WIDTH, maxWidth: contentWidth }}
        >
          {showGoBackTouchable && (
            <GoBackTouchable testID={goBackTouchableTestID} onPress={onGoBackTouchablePress} />
          )}
          {label && !isPlainText(label) ? (
            label
          ) : (
            <ScreenHeaderTitle variant={showGoBackTouchable ? 'heading2' : 'heading1'}>
              {label}
            </ScreenHeaderTitle>
          )}
          {children ? (
            <Box flexDirection="row" alignItems="center" marginLeft="m" marginRight="s">
              {children}
            </Box>
          ) : null}
        </Box>
      </Box>
      <FadeBelow color={props.backgroundColor} />
    </>
  );
}

function useTopInset(inModal: boolean): number {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();
  // Without a status bar there is no safe area at the top, so the header needs a padding.
  if (top === 0) return spacing.m;
  if (operatingSystem === 'ios') return inModal ? spacing.m : top;
  return inModal ? top : top + spacing.xs;
}
