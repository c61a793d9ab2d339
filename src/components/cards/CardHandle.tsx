import CardHandleIcon from '@assets/icons/card-handle.svg';
import { use } from 'react';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { SvgIcon } from '../primitives/SvgIcon';
import { CardContext, getCardRoles } from './Card';

const HANDLE_ICON_WIDTH = 4;
const HANDLE_ICON_HEIGHT = 14;
const HANDLE_ICON_SCALE = 1.5;

export interface CardHandleProps extends Omit<PressableHighlightProps, 'children'> {
  /** What the handle opens, for screen readers. */
  'aria-label': string;
}

/** The button on a card that opens the card's actions. */
export function CardHandle(props: CardHandleProps) {
  const { handle } = getCardRoles(use(CardContext));
  return (
    <PressableHighlight hitSlop={20} marginLeft="s" marginRight="sToM" {...props}>
      <SvgIcon
        icon={CardHandleIcon}
        width={HANDLE_ICON_WIDTH * HANDLE_ICON_SCALE}
        height={HANDLE_ICON_HEIGHT * HANDLE_ICON_SCALE}
        color={handle}
      />
    </PressableHighlight>
  );
}
