import ArrowIcon from '@assets/icons/arrow-right.svg';
import type { ReactNode } from 'react';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { Box } from '../primitives/Box';
import { SvgIcon } from '../primitives/SvgIcon';
import { Text, type TextProps } from '../primitives/Text';

const ARROW_SIZE = 16;

export interface ListItemProps extends Omit<PressableHighlightProps, 'children'> {
  showArrow?: boolean;
  children?: ReactNode;
}

export function ListItem({ showArrow = true, children, ...props }: ListItemProps) {
  return (
    <PressableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      padding="m"
      borderRadius="s"
      {...props}
    >
      <Box flex={1} flexDirection="row">
        {children}
      </Box>
      {showArrow && <SvgIcon icon={ArrowIcon} width={ARROW_SIZE} height={ARROW_SIZE} color="primary" />}
    </PressableHighlight>
  );
}

export function ListItemTitle(props: TextProps) {
  return <Text color="highlighted" fontFamily="regular" {...props} />;
}
