import { apiClient } from '@/api/apiClient';
import type { CreditCard } from '@/api/records/payments';
import { unwrap } from '@/api/unwrap';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { makeSure } from '@/api/makeSure';
import { useServerAction } from '@/components/actions/useServerAction';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { queryCreditCards } from '@/queries/useCreditCards';
import TrashIcon from '@assets/icons/trash.svg';
import { parseISO } from 'date-fns/parseISO';
import { type ReactNode, useRef } from 'react';
import { inFours } from '../inFours';
import { isCardExpired } from '../isCardExpired';

const KEY_PREFIX = 'bankDetails.creditCards';

interface CreditCardsProps {
  creditCards?: CreditCard[];
  /** The error to show in place of cards that could not be loaded. */
  failed?: ReactNode;
}

/** Lists the cards that were saved with earlier payments. */
export function CreditCards({ creditCards, failed }: CreditCardsProps) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom={undefined}>{t('title')}</FieldsSectionTitle>
      {!creditCards && (failed || <Loading />)}
      {creditCards?.length === 0 && <Text>{t('noCard')}</Text>}
      {creditCards?.map((creditCard) => (
        <CreditCardItem key={creditCard.id} creditCard={creditCard} />
      ))}
    </Box>
  );
}

function CreditCardItem({ creditCard }: { creditCard: CreditCard }) {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.item` });
  const expirationDate = parseISO(creditCard.expiration_date);
  const color = isCardExpired(expirationDate) ? 'error' : undefined;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      padding="m"
      borderWidth={1}
      borderColor="secondary"
      borderRadius="s"
    >
      <Text variant="bodyLarge" flex={1} numberOfLines={1} ellipsizeMode="middle" color={color}>
        {inFours(creditCard.hidden_card_number)}
      </Text>
      <Text marginLeft="m" color={color}>
        {t('expirationDate', { expirationDate })}
      </Text>
      <DeleteCreditCardPressable creditCardId={creditCard.id} />
    </Box>
  );
}

const ICON_SIZE = 20;

function DeleteCreditCardPressable({ creditCardId }: { creditCardId: number }) {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.item` });
  const { showToast } = useToast();
  const modal = useRef<BottomModalHandle>(null);
  const remove = useServerAction({
    action: async () => {
      // Hide the card before the server answers. If the server refuses, the refetched list shows the card again.
      const answer = deleteCreditCardMutation({ creditCardId, t });
      await QUERIES_MANIPULATORS.profile.handleCreditCardChange({ creditCardId, kind: 'remove', answer });
      await answer;
    },
    onDone: () => showToast({ type: 'success', title: t('deletionSuccess') }),
  });
  const confirm = () => {
    modal.current?.dismiss();
    void remove.run();
  };
  return (
    <>
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.removeCreditCard}
        marginLeft="m"
        hitSlop={12}
        onPress={() => modal.current?.present()}
      >
        <SvgIcon icon={TrashIcon} width={ICON_SIZE} height={ICON_SIZE} color="error" />
      </PressableHighlight>
      <GenericConfirmModal ref={modal} title={t('modal.title')} onConfirm={confirm} />
    </>
  );
}

async function deleteCreditCardMutation({
  creditCardId,
  t,
}: WithTranslation & { creditCardId: number }): Promise<void> {
  log('deleteCreditCardMutation', 'Deleting credit card: ', creditCardId);
  await makeSure({
    send: async () => unwrap(await apiClient.endpoints.checkout.deleteCreditCard(creditCardId), t),
    isDone: async () => (await queryCreditCards({ t })).every(({ id }) => id !== creditCardId),
  });
  log('deleteCreditCardMutation', 'Credit card deleted successfully.');
}
