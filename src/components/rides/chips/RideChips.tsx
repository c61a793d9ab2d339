import type { Ride } from '@/api/records/ride';
import { useTranslation } from '@/i18n/useTranslation';
import { getFormatFromVolume } from '@/queries/ridesSearch/volumes';
import HandlingIcon from '@assets/icons/handling.svg';
import InstantBookingIcon from '@assets/icons/instant-booking.svg';
import type { ReactNode } from 'react';
import { Chip, type ChipProps } from '../../chips/Chip';
import { Text } from '../../primitives/Text';
import { FONTS_SIZES, getLineHeight } from '../../theme/fonts';
import { needsHandling } from '../rules/handling';
import { isRideUrgent } from '../rules/urgency';
import { IconTextChip, type IconTextChipProps, type RideChipVariant } from './IconTextChip';
import { UrgentChip } from './UrgentChip';

type RideChipName = 'urgent' | 'manHandling' | 'prePaid' | 'format';

interface RideChipsProps extends Pick<ChipProps, 'color' | 'size'> {
  ride: Ride;
  variant?: RideChipVariant;
  excludedChips?: RideChipName[];
  /** Properties of single chips, which override those of all chips. */
  chipProps?: (
    name: RideChipName,
  ) => (Omit<IconTextChipProps, 'icon' | 'label' | 'children'> & { children?: ReactNode }) | undefined;
}

/** One chip for each special feature of a ride. The caller is responsible for the layout. */
export function RideChips({
  ride,
  variant = 'icon',
  excludedChips = [],
  chipProps,
  ...look
}: RideChipsProps) {
  // Leave out an undefined colour, which would override the chip's own one.
  const common = { marginLeft: 's', ...(look.color && { color: look.color }), size: look.size } as const;
  const isShown = (name: RideChipName) => !excludedChips.includes(name);

  return (
    <>
      {isShown('urgent') && isRideUrgent(ride) && (
        <UrgentChip variant={variant} {...common} {...chipProps?.('urgent')} />
      )}
      {isShown('manHandling') && needsHandling(ride) && (
        <ManHandlingChip variant={variant} {...common} {...chipProps?.('manHandling')} />
      )}
      {isShown('prePaid') && ride.is_automatic && (
        <PrePaidChip variant={variant} {...common} {...chipProps?.('prePaid')} />
      )}
      {isShown('format') && <FormatChip volume={ride.volume} {...common} {...chipProps?.('format')} />}
    </>
  );
}

const FONT_SIZE = FONTS_SIZES.uppercaseChipSmallText;

interface FormatChipProps extends Omit<ChipProps, 'children'> {
  volume?: Ride['volume'];
}

/** The ride's format, or its volume if the ride has the largest format or exceeds all of them. */
function FormatChip({ volume, ...props }: FormatChipProps) {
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

/** Shown if the owner asks for help with carrying. */
function ManHandlingChip(props: Omit<IconTextChipProps, 'icon' | 'label'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  return <IconTextChip icon={HandlingIcon} label={t('manHandling')} color="warning" {...props} />;
}

/** Shown for prepaid rides, where the first carrier who takes the ride is booked. */
function PrePaidChip(props: Omit<IconTextChipProps, 'icon' | 'label'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  return <IconTextChip icon={InstantBookingIcon} label={t('prePaid')} color="specificDeal" {...props} />;
}
