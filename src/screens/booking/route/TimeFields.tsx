import { SLOTS } from '@/api/enumerations/offers';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { ControlledDate } from '@/forms/fields/ControlledDate';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { FORM_FIELD_LABEL_MARGIN_BOTTOM } from '@/forms/fields/FormField';
import type { SelectItems } from '@/forms/select/selectItems';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import InfoIcon from '@assets/icons/info.svg';
import { useRef, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { type BookRouteStepValues, type RouteKind, RouteKinds } from './bookRouteStepData';

interface SideProps {
  kind: RouteKind;
}

/** A date field and, below it, a select for the time of day. */
export function TimeFields({ kind }: SideProps) {
  return (
    <>
      {kind === RouteKinds.Start ? <PickupDateRow /> : <PickupDeliveryDateField kind={kind} />}
      <SlotField kind={kind} />
    </>
  );
}

const PICKUP_DATE_ROW_DATE_FIELD_HEIGHT = 42;
const PICKUP_DATE_ROW_INFO_ICON_SIZE = 20;

function PickupDateRow() {
  const { t } = useTranslation('rides', {
    keyPrefix: 'book.steps.route.fields.time.pickupDate.modalContents',
  });
  const { spacing, textVariants } = useTheme();
  const explanation = useRef<BottomModalHandle>(null);
  // Centre the icon on the input, which stands below its label.
  const marginTop =
    textVariants.bodySmall.lineHeight +
    spacing[FORM_FIELD_LABEL_MARGIN_BOTTOM] +
    (PICKUP_DATE_ROW_DATE_FIELD_HEIGHT - PICKUP_DATE_ROW_INFO_ICON_SIZE) / 2;

  return (
    <Box flexDirection="row" width="100%">
      <PickupDeliveryDateField kind={RouteKinds.Start} />
      <PressableHighlight
        aria-label={t('title')}
        hitSlop={12}
        style={{ marginTop, marginLeft: spacing.sToM }}
        height={PICKUP_DATE_ROW_INFO_ICON_SIZE}
        onPress={() => explanation.current?.present()}
      >
        <SvgIcon
          icon={InfoIcon}
          width={PICKUP_DATE_ROW_INFO_ICON_SIZE}
          height={PICKUP_DATE_ROW_INFO_ICON_SIZE}
          color="primary"
        />
      </PressableHighlight>
      <SimpleBottomModal
        ref={explanation}
        name="pickup-date-explanation"
        title={t('title')}
        content={t('content')}
        actions={
          <DismissBottomModalButton variant="contained" color="secondary">
            {t('actions.understood')}
          </DismissBottomModalButton>
        }
      />
    </Box>
  );
}

function PickupDeliveryDateField({ kind }: SideProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.route.fields.time' });
  const [openedAt] = useState(() => new Date());
  return (
    <ControlledDate<BookRouteStepValues>
      controllerName={`${kind}.date`}
      label={kind === RouteKinds.Start ? t('pickupDate.label') : t('deliveryDate.label')}
      dateTimePickerProps={{ minimumDate: openedAt }}
      flexGrow={1}
      flexShrink={1}
    />
  );
}

function SlotField({ kind }: SideProps) {
  const { t } = useTranslation('rides');
  const date = useWatch<BookRouteStepValues, `${RouteKind}.date`>({ name: `${kind}.date` });
  return (
    <ControlledSelect<BookRouteStepValues>
      controllerName={`${kind}.slot`}
      label={t(`book.steps.route.fields.time.pickupSlot.${kind}.label`)}
      placeholder={t(`book.steps.route.fields.time.pickupSlot.${kind}.placeholder`)}
      items={getSlotSelectItems(t)}
      disabled={!date}
    />
  );
}

function getSlotSelectItems(t: Translate<'rides'>): SelectItems {
  return Object.fromEntries(
    SLOTS.map((slot, index) => [slot, { index, label: t(`commons.timeWindow.slots.${slot}`) }]),
  );
}
