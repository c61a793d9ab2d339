import { Chip, type ChipProps } from '../../chips/Chip';
import type { SvgComponent } from '../../primitives/SvgIcon';

export type RideChipVariant = 'full' | 'icon' | 'text';

export interface IconTextChipProps extends ChipProps {
  icon: SvgComponent;
  /** The text of the chip, which names the chip for screen readers if only the icon is visible. */
  label: string;
  variant?: RideChipVariant;
}

/** A chip with an icon, a text or both. */
export function IconTextChip({ icon, label, variant = 'full', children, ...props }: IconTextChipProps) {
  if (variant === 'icon')
    return <Chip role="img" accessible aria-label={label} startIcon={icon} {...props} />;
  return (
    <Chip startIcon={variant === 'full' ? icon : undefined} {...props}>
      {children ?? label}
    </Chip>
  );
}
