import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card } from '@/components/cards/Card';
import { Chip } from '@/components/chips/Chip';
import { Box, type BoxProps } from '@/components/primitives/Box';
import type { SvgComponent } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useCopyText } from '@/components/toast/useCopyText';
import { readDay } from '@/core/days';
import { useTranslation } from '@/i18n/useTranslation';
import CalendarIcon from '@assets/icons/calendar.svg';
import DollyIcon from '@assets/icons/dolly.svg';
import ElevatorIcon from '@assets/icons/elevator.svg';
import FlexibleIcon from '@assets/icons/map-pin.svg';
import FurnitureLiftIcon from '@assets/icons/construction.svg';
import HandlingIcon from '@assets/icons/handling.svg';
import MessageIcon from '@assets/icons/message-text.svg';
import PhoneIcon from '@assets/icons/phone.svg';
import StairsIcon from '@assets/icons/stairs.svg';
import TwoPeopleIcon from '@assets/icons/users.svg';
import OnePersonIcon from '@assets/icons/user.svg';
import { buildShortAvailabilityTime } from './buildShortAvailabilityTime';
import { PhoneNumber } from './PhoneNumber';
import type { PickupDeliveryKind, PickupDeliverySectionData, PickupDeliverySmallInfos } from './types';
import { Scheme } from './usePhoneNumberHandlers';

/** Height of the title with or without a chip. `SideLiaison` centres its dot on this height. */
export const TITLE_HEIGHT = 28;

/** The icon for each level of handling, see `HANDLING_DELIVERY_OPTIONS`. */
const MAN_HANDLING_ICONS = [DollyIcon, OnePersonIcon, TwoPeopleIcon] as const;

interface PickupDeliveryInfosSectionProps extends PickupDeliverySectionData, Omit<BoxProps, 'children'> {
  kind: PickupDeliveryKind;
}

export function PickupDeliveryInfosSection({
  kind,
  date,
  slot,
  startTime,
  endTime,
  addressTitle,
  addressSubTitle,
  allowAddressCopy,
  smallInfos,
  contactInfos,
  additionalInfos,
  ...props
}: PickupDeliveryInfosSectionProps) {
  return (
    <Box gap="s" {...props}>
      <DeliveryInfosTitle kind={kind} date={date} slot={slot} startTime={startTime} endTime={endTime} />
      <DeliveryInfosAddress
        addressTitle={addressTitle}
        addressSubTitle={addressSubTitle}
        allowAddressCopy={allowAddressCopy}
      />
      {smallInfos && <DeliveryInfosTags {...smallInfos} />}
      <DeliveryInfosContact contactInfos={contactInfos} additionalInfos={additionalInfos} />
    </Box>
  );
}

function DeliveryInfosTitle({
  kind,
  date,
  ...time
}: Pick<PickupDeliverySectionData, 'date' | 'slot' | 'startTime' | 'endTime'> & {
  kind: PickupDeliveryKind;
}) {
  const { t } = useTranslation('rides');
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      alignContent="center"
      minHeight={TITLE_HEIGHT}
      gap="s"
    >
      <Text color="highlighted">{t(`commons.deliveryInfos.${kind}.title`)}</Text>
      {date ? (
        <Chip startIcon={CalendarIcon}>
          {[
            t('commons.deliveryInfos.date', { date: readDay(date) }),
            buildShortAvailabilityTime({ ...time, t }),
          ]
            .filter(Boolean)
            .join(' ')}
        </Chip>
      ) : null}
    </Box>
  );
}

function DeliveryInfosAddress({
  addressTitle,
  addressSubTitle,
  allowAddressCopy = false,
}: Pick<PickupDeliverySectionData, 'addressTitle' | 'addressSubTitle' | 'allowAddressCopy'>) {
  const { t } = useTranslation('commons', { keyPrefix: 'pickupDeliveryInfos' });
  const copyText = useCopyText();
  const address = (
    <>
      {addressTitle ? (
        <Text variant="heading3" color="highlighted" fontFamily="bold">
          {addressTitle}
        </Text>
      ) : null}
      {addressSubTitle ? (
        <Text color="highlighted" marginTop="s">
          {addressSubTitle}
        </Text>
      ) : null}
    </>
  );
  if (!allowAddressCopy) return <Box>{address}</Box>;

  const copyAddress = () =>
    copyText([addressSubTitle, addressTitle].filter(Boolean).join(' '), {
      type: 'success',
      title: t('addressCopied'),
    });
  return (
    <PressableHighlight onLongPress={() => void copyAddress()} longPressName={ACCESSIBILITY_NAMES.copy}>
      {address}
    </PressableHighlight>
  );
}

function DeliveryInfosTags({
  floor,
  hasElevator,
  needHelp,
  manHandling,
  hasFurnitureLift,
  flexible,
}: PickupDeliverySmallInfos) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  const tags: [isShown: unknown, icon: SvgComponent, label: string | undefined][] = [
    // Show the text of the seventh floor for all higher floors too.
    [floor != null, StairsIcon, t.optional(`floors.${Math.min(floor ?? 0, 7)}`)],
    [hasElevator, ElevatorIcon, t('lift')],
    [needHelp, HandlingIcon, t('needHelp')],
    [
      manHandling !== undefined,
      MAN_HANDLING_ICONS[manHandling ?? 0],
      t(`manHandlingIds.${manHandling ?? 0}`),
    ],
    [hasFurnitureLift, FurnitureLiftIcon, t('needFurnitureLift')],
    [flexible, FlexibleIcon, t('flexible')],
  ];

  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s">
      {tags.map(([isShown, icon, label]) =>
        isShown && label ? (
          <Chip key={label} startIcon={icon}>
            {label}
          </Chip>
        ) : null,
      )}
    </Box>
  );
}

function DeliveryInfosContact({
  contactInfos,
  additionalInfos,
}: Pick<PickupDeliverySectionData, 'contactInfos' | 'additionalInfos'>) {
  if (!contactInfos) return null;
  const { name, phoneNumber, showActions = false } = contactInfos;

  return (
    <>
      {phoneNumber ? (
        <Box flexDirection="row" alignItems="center" gap="s">
          <PhoneNumber phoneNumber={phoneNumber} flex={1}>
            <Text color="highlighted">{name}</Text>
            <Text color="highlighted">{phoneNumber}</Text>
          </PhoneNumber>
          {showActions && (
            <>
              <PhoneNumber phoneNumber={phoneNumber} icon={PhoneIcon} />
              <PhoneNumber phoneNumber={phoneNumber} icon={MessageIcon} scheme={Scheme.SMS} />
            </>
          )}
        </Box>
      ) : (
        <Text color="highlighted">{name}</Text>
      )}
      {additionalInfos ? <Card>{additionalInfos}</Card> : null}
    </>
  );
}
