import { apiClient } from '@/api/apiClient';
import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import { unwrap } from '@/api/unwrap';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { ActionButton } from '@/components/actions/ActionButton';
import { makeSure } from '@/api/makeSure';
import { useServerAction } from '@/components/actions/useServerAction';
import { Card } from '@/components/cards/Card';
import { CardHandle } from '@/components/cards/CardHandle';
import { IconRow } from '@/components/lists/IconRow';
import { PagedList } from '@/components/lists/PagedList';
import { GoToPublishRideScreenButton } from '@/components/navigation/GoToPublishRideScreenButton';
import { GoToUserRelatedRidesButton } from '@/components/navigation/GoToUserRelatedRidesButton';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { useInfiniteDeliveryPoints } from '@/queries/paged/useInfiniteDeliveryPoints';
import { useUserRelationToSearchableRides } from '@/session/userRelation';
import InfoIcon from '@assets/icons/info.svg';
import MailIcon from '@assets/icons/mail.svg';
import AddressIcon from '@assets/icons/map-pin.svg';
import PhoneIcon from '@assets/icons/phone.svg';
import PublishIcon from '@assets/icons/publish.svg';
import { useRef } from 'react';
import { getAddressLine } from '../places/deliveryPoints';

const PUBLISH_ICON_SIZE = 14;

/** The saved addresses. Each booking adds its own. */
export function DeliveryPointsScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'deliveryPoints' });
  const { spacing } = useTheme();
  const deliveryPoints = useInfiniteDeliveryPoints({ options: { gcTime: 0 } });
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      <PagedList
        query={deliveryPoints}
        items="delivery_points"
        renderItem={({ item }) => <DeliveryPointsItem deliveryPoint={item} />}
        ListEmptyComponent={NoDeliveryPoint}
        contentContainerStyle={{ padding: spacing.mToL }}
      />
    </Box>
  );
}

function DeliveryPointsItem({ deliveryPoint }: { deliveryPoint: DeliveryPoint }) {
  const { title, phone, email, extra_information: extraInformation } = deliveryPoint;
  return (
    <Card variant="outlined" color="secondary" padding="sToM" marginBottom="m">
      <Box flexDirection="row" alignItems="center" marginBottom="m">
        <Text flex={1} variant="heading3" fontFamily="bold" color="highlighted">
          {title}
        </Text>
        <DeliveryPointHandle deliveryPointId={deliveryPoint.id} />
      </Box>
      <Box gap="s">
        <IconRow icon={AddressIcon}>{getAddressLine(deliveryPoint)}</IconRow>
        {extraInformation ? <IconRow icon={InfoIcon}>{extraInformation}</IconRow> : null}
        <IconRow icon={PhoneIcon}>{phone ?? ''}</IconRow>
        {email ? <IconRow icon={MailIcon}>{email}</IconRow> : null}
      </Box>
    </Card>
  );
}

function DeliveryPointHandle({ deliveryPointId }: { deliveryPointId: number }) {
  const { t } = useTranslation('profile', { keyPrefix: 'deliveryPoints.deliveryPointsItem.modal' });
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <CardHandle aria-label={ACCESSIBILITY_NAMES.addressActions} onPress={() => modal.current?.present()} />
      <SimpleBottomModal
        ref={modal}
        name="delivery-point"
        title={t('title')}
        actions={<DeleteDeliveryPointButton deliveryPointId={deliveryPointId} />}
      />
    </>
  );
}

function DeleteDeliveryPointButton({ deliveryPointId }: { deliveryPointId: number }) {
  const { t } = useTranslation('profile', {
    keyPrefix: 'deliveryPoints.deliveryPointsItem.modal.actions.delete',
  });
  const { t: tCommons } = useTranslation();
  const { showToast } = useToast();
  const { close } = useBottomModal();

  const finish = async (toast: Parameters<typeof showToast>[0]) => {
    await close();
    showToast(toast);
  };
  const deletePoint = useServerAction({
    action: () => deleteDeliveryPointMutation({ deliveryPointId, t: tCommons }),
    onDone: () => finish({ type: 'success', title: t('success') }),
    onFailed: () => finish({ type: 'error', title: tCommons('anErrorOccurred') }),
  });
  return (
    <ActionButton variant="outlined" color="error" action={deletePoint}>
      {t('buttonLabel')}
    </ActionButton>
  );
}

async function deleteDeliveryPointMutation({
  deliveryPointId,
  t,
}: { deliveryPointId: number } & WithTranslation): Promise<void> {
  log('deleteDeliveryPointMutation', 'Deleting delivery point...');
  const { deleteDeliveryPoint } = apiClient.endpoints.profile;
  const answer = makeSure({
    send: async () => unwrap(await deleteDeliveryPoint(deliveryPointId), t),
    isDone: async () => {
      const { ok, status } = await deleteDeliveryPoint(deliveryPointId);
      return ok || status === 404;
    },
  });
  // Hide the address before the server answers. If the server refuses, the refetched list shows the address again.
  await QUERIES_MANIPULATORS.profile.handleDeliveryPointChange({ deliveryPointId, kind: 'remove', answer });
  await answer;
  log('deleteDeliveryPointMutation', 'Delivery point deleted successfully.');
}

function NoDeliveryPoint() {
  const { t } = useTranslation('profile', { keyPrefix: 'deliveryPoints.noDeliveryPoint' });
  const isSender = useUserRelationToSearchableRides() === 'owner';
  return (
    <Box alignItems="center" gap="m">
      <Text textAlign="center">{t('content')}</Text>
      {isSender && (
        <GoToPublishRideScreenButton
          variant="contained"
          color="secondary"
          startIcon={PublishIcon}
          startIconWidth={PUBLISH_ICON_SIZE}
          startIconHeight={PUBLISH_ICON_SIZE}
        />
      )}
      <GoToUserRelatedRidesButton />
    </Box>
  );
}
