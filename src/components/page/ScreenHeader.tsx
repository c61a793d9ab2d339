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
  /** A text, smaller beside the way back, or a title with a look of its own. */
  label?: ReactNode;
  showGoBackTouchable?: boolean;
  /** Instead of going back. */
  onGoBackTouchablePress?: PressHandler;
  goBackTouchableTestID?: string;
  /** Where the page below is narrower than others in wide windows: its greatest width, with its margins. */
  contentWidth?: number;
  /** For screens that the navigation shows as modals. */
  inModal?: boolean;
  /** The actions of the screen, at the right. */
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
  // Without a status bar nothing keeps the header from the window's edge.
  if (top === 0) return spacing.m;
  if (operatingSystem === 'ios') return inModal ? spacing.m : top;
  return inModal ? top : top + spacing.xs;
}
