import { apiClient } from '@/api/apiClient';
import type { UserSummary } from '@/api/records/userSummary';
import { unwrap } from '@/api/unwrap';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import ActionsIcon from '@assets/icons/actions.svg';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { usePhoneNumberHandlers } from '../../rides/deliveryInfos/usePhoneNumberHandlers';
import { getUserDisplayName } from '../../profiles/getUserDisplayName';

interface ConversationIds {
  rideId: number;
  conversationId: number;
}

const ICON_SIZE = 18;

/** The menu of a conversation: open the ride or the profile, call, report. */
export function ConversationHeaderActions({ user, ...ids }: ConversationIds & { user?: UserSummary }) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.header.actions' });
  const navigation = useNavigation();
  const sheet = useRef<BottomModalHandle>(null);
  const [isReported, setIsReported] = useState(false);
  const name = getUserDisplayName({ user });

  return (
    <>
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.conversationActions}
        hitSlop={20}
        onPress={() => sheet.current?.present()}
      >
        <SvgIcon icon={ActionsIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" />
      </PressableHighlight>
      <SimpleBottomModal
        ref={sheet}
        name="conversation-header"
        title={t('title')}
        actions={
          <Box gap="s">
            <DismissBottomModalButton onPress={() => navigation.navigate('Ride', { rideId: ids.rideId })}>
              {t('goToRide.buttonLabel')}
            </DismissBottomModalButton>
            {user && (
              <DismissBottomModalButton
                onPress={() => navigation.navigate('PublicUserProfile', { userId: user.id })}
              >
                {t('goToProfile.buttonLabel', { name })}
              </DismissBottomModalButton>
            )}
            {user?.phone && <CallButton name={name} phoneNumber={user.phone} />}
            <ReportConversationButton
              {...ids}
              isReported={isReported}
              onReported={() => setIsReported(true)}
            />
          </Box>
        }
      />
    </>
  );
}

function CallButton({ name, phoneNumber }: { name: string; phoneNumber: string }) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.header.actions' });
  const handlers = usePhoneNumberHandlers({ phoneNumber });
  return <Button {...handlers}>{`${t('callButton.label')} ${name}`.trim()}</Button>;
}

interface ReportConversationButtonProps extends ConversationIds {
  isReported: boolean;
  onReported: () => void;
}

function ReportConversationButton({ isReported, onReported, ...ids }: ReportConversationButtonProps) {
  const { t } = useTranslation();
  const { t: tReport } = useTranslation('conversations', {
    keyPrefix: 'conversation.content.header.actions.report',
  });
  const { showToast } = useToast();
  const confirmation = useRef<BottomModalHandle>(null);
  const report = useServerAction({
    action: () => reportConversation({ ...ids, t }),
    onDone: () => {
      showToast({ type: 'success', title: tReport('toastSuccess') });
      onReported();
    },
  });

  return (
    <>
      {!isReported && (
        <Button onPress={() => confirmation.current?.present()}>{tReport('buttonLabel')}</Button>
      )}
      <GenericConfirmModal
        ref={confirmation}
        action={report}
        title={tReport('modalContents.title')}
        content={tReport('modalContents.content')}
        confirmLabel={tReport('buttonLabel')}
        cancelLabel={tReport('modalContents.actions.dismiss')}
      />
    </>
  );
}

async function reportConversation({ t, ...ids }: ConversationIds & WithTranslation): Promise<true> {
  log('reportConversation', 'Reporting conversation...');
  unwrap(await apiClient.endpoints.rides.reportRideConversation(ids), t);
  log('reportConversation', 'Conversation reported successfully.');
  return true;
}
