import type { CancellationContestationAction } from '@/api/enumerations/cancellations';
import type { Offer } from '@/api/records/offer';
import type { OfferCancellation } from '@/api/records/offerCancellation';
import { ActionError } from '@/components/actions/ActionError';
import type { ServerAction } from '@/components/actions/useServerAction';
import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { type Ref, useRef } from 'react';
import { getAnswerDeadline, getAnsweringPartyAmount, getCancellationDescriptionKey } from './answerRules';
import { useCancellationContestation } from './useCancellationContestation';

interface CancellationChoicesProps {
  offer: Offer;
  cancellation: OfferCancellation;
  isOwner: boolean;
}

/** Lets the party that did not cancel accept or contest the cancellation. */
export function CancellationChoices({ offer, cancellation, isOwner }: CancellationChoicesProps) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.footer' });
  const answering = useCancellationContestation({ offer, cancellation });
  const deadline = getAnswerDeadline(cancellation);
  const components = { Highlighted: <Text color="highlighted" /> };

  return (
    <>
      <Text textAlign="center">
        <RichText
          t={t}
          i18nKey={`cancellation.currentUserDidNotCancelled.${isOwner ? 'riderCancelled' : 'rideOwnerCancelled'}`}
          values={{
            reason: cancellation.reason.humanize_cancel_reason || t('cancellation.unknownCancelReason'),
          }}
          components={components}
        />
      </Text>
      {deadline && (
        <Text textAlign="center" marginTop="s">
          <RichText
            t={t}
            i18nKey="cancellation.currentUserDidNotCancelled.canConfirmBeforeDate"
            values={{ date: deadline }}
            components={components}
          />
        </Text>
      )}
      <ActionError action={answering} marginTop="m">
        {() => t('cancellation.error')}
      </ActionError>
      <Box alignSelf="stretch" gap="s" marginTop="m">
        <AnswerButton action="validate" {...{ answering, cancellation, isOwner }} />
        <AnswerButton action="contest" {...{ answering, cancellation, isOwner }} />
      </Box>
    </>
  );
}

interface AnswerProps {
  action: CancellationContestationAction;
  answering: ServerAction<CancellationContestationAction>;
  cancellation: OfferCancellation;
  isOwner: boolean;
}

function AnswerButton(answer: AnswerProps) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.footer.actions' });
  const modal = useRef<BottomModalHandle>(null);
  const { action, answering } = answer;
  const isAgreement = action === 'validate';
  return (
    <>
      <Button
        variant="contained"
        color={isAgreement ? 'primary' : 'secondary'}
        loading={answering.isRunning}
        busy={answering.isRunning}
        onPress={() => modal.current?.present()}
      >
        {t(isAgreement ? 'confirmCancellation.buttonLabel' : 'contestCancellation.buttonLabel')}
      </Button>
      <CancellationModal ref={modal} {...answer} />
    </>
  );
}

function CancellationModal({
  ref,
  action,
  answering,
  cancellation,
  isOwner,
}: AnswerProps & { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('conversations', {
    keyPrefix: 'conversation.content.footer.cancellation.currentUserDidNotCancelled.actions',
  });
  const group = action === 'validate' ? 'confirm' : 'contest';
  const descriptionKey = getCancellationDescriptionKey({ isOwner, isLate: cancellation.is_late, action });
  return (
    <SimpleBottomModal
      ref={ref}
      name="offer-cancelled"
      title={t(`${group}.modalContents.title`)}
      content={t(descriptionKey, { amount: getAnsweringPartyAmount(isOwner, cancellation) })}
      actions={
        <DismissBottomModalButton variant="contained" onPress={() => void answering.run(action)}>
          {t(`${group}.buttonLabel`)}
        </DismissBottomModalButton>
      }
    />
  );
}
