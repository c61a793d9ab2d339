import type { PaymentMethod } from '@/api/enumerations/payments';
import type { Ride } from '@/api/records/ride';
import type { Transaction } from '@/api/records/transaction';
import { Card, type CardProps } from '@/components/cards/Card';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text, type TextProps } from '@/components/primitives/Text';
import { isTextLarge } from '@/components/theme/isTextLarge';
import { SmallRideLocations } from '@/components/rides/SmallRideLocations';
import { RideState } from '@/screens/rides/RideState';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import InstallmentsMark from '@assets/icons/four-instalments.svg';
import { parseISO } from 'date-fns/parseISO';
import { DownloadInvoiceButton } from './DownloadInvoiceButton';
import {
  getFormattedTransactionPrice,
  getTransactionActionI18nKey,
  getTransactionOperationForCurrentUser,
  getTransactionSign,
  type TransactionOperation,
} from './transactionTexts';

const KEY_PREFIX = 'transactionCard';

interface TransactionItemProps extends Omit<CardProps, 'children'> {
  transaction: Transaction;
  currentUserId: number;
}

/** The card of a transaction, from the point of view of the signed-in user. */
export function TransactionItem({ transaction, currentUserId, ...props }: TransactionItemProps) {
  const { t } = useTranslation('transactions', { keyPrefix: KEY_PREFIX });
  const { type, ride } = transaction;
  const operation = getTransactionOperationForCurrentUser(transaction, currentUserId);
  const isBetweenWalletAndBank = type === 'PayOut' || type === 'PayOutRefund' || type === 'Recharge';
  if (!isBetweenWalletAndBank && !ride) return null;

  const entry = { transaction, operation };
  return (
    <Card role="article" variant="outlined" color="secondary" padding="sToM" {...props}>
      <TransactionTitle
        {...entry}
        title={isBetweenWalletAndBank ? t(`title.${type}`) : ride?.title}
        marginBottom="xs"
      />
      {isBetweenWalletAndBank || !ride ? (
        <TransactionAction {...entry} />
      ) : (
        <RideRow {...entry} ride={ride} />
      )}
    </Card>
  );
}

interface EntryProps {
  transaction: Transaction;
  operation: TransactionOperation;
}

function TransactionTitle({
  title,
  transaction,
  operation,
  ...props
}: EntryProps & { title?: string | null } & Omit<TextProps, 'children'>) {
  const isIncome = getTransactionSign(transaction, operation) === '+';
  return (
    <Box flexDirection="row" flexWrap={isTextLarge() ? 'wrap' : undefined} {...props}>
      <Text
        role="heading"
        variant="heading3"
        color="highlighted"
        flex={isTextLarge() ? undefined : 1}
        marginRight="m"
      >
        {title}
      </Text>
      <Text variant="heading3" fontFamily="medium" color={isIncome ? 'primary' : 'highlighted'}>
        {getFormattedTransactionPrice(transaction, operation)}
      </Text>
      <TransactionTitleIcon paymentMethod={transaction.payment_method_code} />
    </Box>
  );
}

/** The emoji of each payment method. Payments in instalments have an icon instead. */
const PAYMENT_METHOD_EMOJIS: Record<Exclude<PaymentMethod, 'floa4x'>, string> = {
  credit_card: '💳',
  wallet: '👛',
};

function TransactionTitleIcon({ paymentMethod }: { paymentMethod: PaymentMethod | null }) {
  if (!paymentMethod) return null;
  if (paymentMethod === 'floa4x')
    return <SvgIcon icon={InstallmentsMark} width={50} height={20} color="primary" marginLeft="xs" />;
  return (
    <Text aria-hidden variant="heading3" marginLeft="xs">
      {PAYMENT_METHOD_EMOJIS[paymentMethod]}
    </Text>
  );
}

function TransactionAction({ transaction, operation, ...props }: EntryProps & Omit<TextProps, 'children'>) {
  const { t } = useTranslation('transactions', { keyPrefix: KEY_PREFIX });
  const action = getTransactionActionI18nKey(transaction, operation);
  if (!action) return null;
  return (
    <Text variant="bodySmall" {...props}>
      <RichText
        t={t}
        i18nKey={`actions.${action}`}
        values={{ date: parseISO(transaction.created_at) }}
        components={{ Highlighted: <Text variant="bodySmall" fontFamily="bold" /> }}
      />
    </Text>
  );
}

function RideRow({ transaction, operation, ride }: EntryProps & { ride: Ride }) {
  const { t } = useTranslation('transactions', { keyPrefix: KEY_PREFIX });
  const { offer, has_billing_documents, billing_documents_available } = transaction;
  return (
    <Box flexDirection="row" alignItems="flex-end">
      <Box flex={1}>
        {ride.id ? (
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="xs" marginBottom="s">
            <Text variant="bodySmall">{t('ref', { ref: ride.id })}</Text>
            {ride.state && <RideState ride={ride} offer={offer ?? undefined} color="defaultLight" />}
          </Box>
        ) : null}
        <SmallRideLocations
          from={{ postalCode: ride.from_address_postal_code, city: ride.from_address_city }}
          to={{ postalCode: ride.to_address_postal_code, city: ride.to_address_city }}
        />
        <TransactionAction transaction={transaction} operation={operation} marginTop="s" />
      </Box>
      {has_billing_documents && billing_documents_available && (
        <DownloadInvoiceButton transaction={transaction} ride={ride} />
      )}
    </Box>
  );
}
