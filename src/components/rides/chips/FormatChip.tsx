import type { Ride } from '@/api/records/ride';
import { useTranslation } from '@/i18n/useTranslation';
import { Chip, type ChipProps } from '../../chips/Chip';
import { Text } from '../../primitives/Text';
import { FONTS_SIZES, getLineHeight } from '../../theme/fonts';
import { getFormatFromVolume } from '@/queries/ridesSearch/volumes';

const FONT_SIZE = FONTS_SIZES.uppercaseChipSmallText;

interface FormatChipProps extends Omit<ChipProps, 'children'> {
  volume?: Ride['volume'];
}

/** How large the whole ride is: its format, or its volume where no format would say enough. */
export function FormatChip({ volume, ...props }: FormatChipProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  const format = volume ? getFormatFromVolume(volume) : null;
  const volumeLabel = volume ? t('volumeValue', { volume }) : t('formats.unknown.label');

  return (
    <Chip {...props}>
      <Text
        fontFamily="bold"
        textTransform="uppercase"
        fontSize={FONT_SIZE}
        lineHeight={getLineHeight(FONT_SIZE)}
        customColor="formatChipText"
      >
        {format && format !== 'xxxl' ? format : volumeLabel}
      </Text>
    </Chip>
  );
}
