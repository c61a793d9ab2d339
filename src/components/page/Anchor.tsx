import { getPressKeyProps } from '@/platform/keyboard';
import { Loading } from '../buttons/Loading';
import { Text, type TextProps } from '../primitives/Text';
import { useTheme } from '../theme/useTheme';

export interface AnchorProps extends TextProps {
  isLoading?: boolean;
}

/** An underlined link inside a text. */
export function Anchor({ isLoading = false, children, ...props }: AnchorProps) {
  const { spacing } = useTheme();
  return (
    <Text
      role="link"
      textDecorationLine="underline"
      opacity={isLoading ? 0.5 : 1}
      {...(props.onPress && getPressKeyProps('link', props.onPress))}
      {...props}
    >
      {children}
      {isLoading && <Loading style={{ marginLeft: spacing.sToM }} />}
    </Text>
  );
}
