import { Chip, type ChipProps } from '../../chips/Chip';
import type { Drawing } from '../../primitives/SvgIcon';

export type RideChipVariant = 'full' | 'icon' | 'text';

export interface IconTextChipProps extends ChipProps {
  icon: Drawing;
  /** What the chip says, also to those who cannot see its icon. */
  label: string;
  variant?: RideChipVariant;
}

/** A chip that shows its icon, its words or both. */
export function IconTextChip({ icon, label, variant = 'full', children, ...props }: IconTextChipProps) {
  if (variant === 'icon') return <Chip role="img" aria-label={label} startIcon={icon} {...props} />;
  return (
    <Chip startIcon={variant === 'full' ? icon : undefined} {...props}>
      {children ?? label}
    </Chip>
  );
}
