import { useTranslation } from '@/i18n/useTranslation';
import UrgentIcon from '@assets/icons/urgent.svg';
import type { ReactNode } from 'react';
import { Text } from '../../primitives/Text';
import { FONTS_SIZES, getLineHeight } from '../../theme/fonts';
import { IconTextChip, type IconTextChipProps } from './IconTextChip';

const FONT_SIZE = FONTS_SIZES.uppercaseChipDefaultText;

interface UrgentChipProps extends Omit<IconTextChipProps, 'icon' | 'label' | 'children'> {
  useNewDesign?: boolean;
  children?: ReactNode;
}

export function UrgentChip({ useNewDesign = false, variant = 'full', children, ...props }: UrgentChipProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  const label = t('urgent');
  const newDesign = {
    minHeight: 0,
    paddingVertical: 'xsToS',
    children: ({ contentColor }) => (
      <Text
        fontFamily="bold"
        textTransform="uppercase"
        fontSize={FONT_SIZE}
        lineHeight={getLineHeight(FONT_SIZE)}
        customColor={contentColor}
      >
        {children ?? label}
      </Text>
    ),
  } as const satisfies Partial<IconTextChipProps>;

  return (
    <IconTextChip
      icon={UrgentIcon}
      label={label}
      variant={variant}
      color="amber"
      {...(useNewDesign ? newDesign : { children })}
      {...props}
    />
  );
}
