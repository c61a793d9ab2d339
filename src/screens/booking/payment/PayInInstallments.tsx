import { transformPriceToFormattedPrice } from '@/api/money';
import { CardSelectable } from '@/components/cards/CardSelectable';
import { OpenBrowserLink } from '@/components/page/OpenBrowserLink';
import { Divider } from '@/components/page/Divider';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { ControlledLastNameField } from '@/forms/fields/namedTextFields';
import type { SelectItems } from '@/forms/select/selectItems';
import { formatDate } from '@/i18n/dates';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import InstallmentsMark from '@assets/icons/four-instalments.svg';
import { parseISO } from 'date-fns/parseISO';
import { useBookRideStack } from '../BookRideStackContext';
import { BORN_ABROAD, FRANCE_REGIONS } from './franceRegions';
import type { PaymentStepValues } from './paymentStepData';
import type { PaymentMethodCardProps } from './PayWithCreditCard';

const FLOA_SITE = 'https://www.floabank.fr';
const FLOA_PRIVACY_URL = `${FLOA_SITE}/politique-confidentialite`;
const FLOA_TERMS_URL = `${FLOA_SITE}/conditions-generales-paiement-plusieurs-fois`;

const KEY_PREFIX = 'book.steps.payment.fields.payment.choices.payInInstallments';

type InstallmentsProps = Pick<PaymentMethodCardProps, 'installments'>;

export function PayInInstallments({ installments, payButton, ...props }: PaymentMethodCardProps) {
  const { t } = useTranslation('rides', { keyPrefix: KEY_PREFIX });
  const { isSelected } = props;
  const title = t('title', { installmentsCount: installments.length });
  return (
    <CardSelectable aria-label={title} padding="m" {...props}>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Text flex={1} variant="heading3" color={isSelected ? 'primary' : 'highlighted'}>
          {title}
        </Text>
        <SvgIcon icon={InstallmentsMark} width={60} height={20} color="primary" />
      </Box>
      {isSelected && (
        <Box marginTop="m" gap="m">
          <Installments installments={installments} />
          <Costs installments={installments} />
          <Divider />
          <Text>{t('fieldsExplanation')}</Text>
          <InstallmentsFields />
          <Text variant="bodySmall">
            <RichText
              t={t}
              i18nKey="legalText"
              components={{
                LinkToFLOAPrivacy: <OpenBrowserLink url={FLOA_PRIVACY_URL} />,
                LinkToFLOATerms: <OpenBrowserLink url={FLOA_TERMS_URL} />,
              }}
            />
          </Text>
          {payButton}
          <Text variant="bodySmall">{t('requiredFields')}</Text>
        </Box>
      )}
    </CardSelectable>
  );
}

function Installments({ installments }: InstallmentsProps) {
  const inOrder = [...installments].sort((first, second) => first.rank - second.rank);
  return (
    <Box gap="s">
      {inOrder.map(({ rank, date, amount }) => (
        <Box key={rank} flexDirection="row">
          <Text flex={1}>{formatDate(parseISO(date), 'dd/MM/yyyy')}</Text>
          <Text color="highlighted">{`${transformPriceToFormattedPrice(amount)} €`}</Text>
        </Box>
      ))}
    </Box>
  );
}

function Costs({ installments }: InstallmentsProps) {
  const { t } = useTranslation('rides', { keyPrefix: KEY_PREFIX });
  const { offer } = useBookRideStack();
  const total = installments.reduce((sum, { amount }) => sum + amount, 0);
  const cost = total - (offer.price_to_pay ?? 0);
  const lines = [
    // Right after the price has risen, the plan still belongs to the old price: hide the negative cost.
    ...(cost >= 0 ? [t('financingCost', { amount: transformPriceToFormattedPrice(cost) })] : []),
    t('totalCost', { amount: transformPriceToFormattedPrice(total) }),
  ];
  return (
    <Box>
      {lines.map((line) => (
        <Text key={line} fontFamily="medium" color="highlighted" textAlign="center">
          {line}
        </Text>
      ))}
    </Box>
  );
}

function InstallmentsFields() {
  const { t } = useTranslation('rides', { keyPrefix: `${KEY_PREFIX}.fields` });
  const items: SelectItems = Object.fromEntries(
    FRANCE_REGIONS.map(({ code, label }, index) => [
      code,
      { index, label: code === BORN_ABROAD ? t('region.foreign') : `${code} - ${label}` },
    ]),
  );
  return (
    <>
      <ControlledSelect<PaymentStepValues>
        controllerName="installments.region"
        label={t('region.label')}
        placeholder={t('region.placeholder')}
        items={items}
        required
      />
      <ControlledLastNameField<PaymentStepValues>
        controllerName="installments.maidenName"
        label={t('maidenName.label')}
      />
    </>
  );
}
