import { createContext } from 'react';
import { CARD_COLORS, type CardColor, type CardVariant } from './cardColors';

/** What a card tells its texts and handles, so that they take its colours. */
export const CardContext = createContext<{ variant?: CardVariant; color?: CardColor }>({});

/** The colours of the enclosing card; those of a plain card outside any. */
export function getCardRoles({
  variant = 'contained',
  color = 'default',
}: {
  variant?: CardVariant;
  color?: CardColor;
}) {
  return CARD_COLORS[color][variant];
}
