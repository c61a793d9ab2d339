import { transformPriceToFormattedPrice } from '@/api/money';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import type { SpacingName } from '@/components/theme/theme';
import { useTranslation } from '@/i18n/useTranslation';
import { useBookRideStack } from '../BookRideStackContext';
import { getAmountRows } from './getAmountRows';

const WALLET_ROWS = ['alreadyPaid', 'walletAmountUsed'];

export function Amount(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.payment.fields.amount' });
  const { offer, ride } = useBookRideStack();
  const rows = getAmountRows(offer, ride);
  const firstWalletRow = rows.find(({ name }) => WALLET_ROWS.includes(name))?.name;

  return (
    <Box {...props}>
      <FieldsSectionTitle marginBottom="none">{t('title')}</FieldsSectionTitle>
      {rows.map(({ name, amount }) => {
        const isTotal = name === 'total' || name === 'refundTotal';
        return (
          <LabelWithPrice
            key={name}
            label={name === 'insurance' ? t(name, { upTo: offer.insurance?.max ?? 0 }) : t(name)}
            price={amount === undefined ? t('gift') : `${transformPriceToFormattedPrice(amount)} €`}
            highlighted={isTotal}
            marginTop={isTotal ? 'l' : name === firstWalletRow ? 'm' : 's'}
          />
        );
      })}
    </Box>
  );
}

interface LabelWithPriceProps {
  label: string;
  price: string;
  highlighted: boolean;
  marginTop: SpacingName;
}

function LabelWithPrice({ label, price, highlighted, marginTop }: LabelWithPriceProps) {
  const size = highlighted ? 'highlighted' : 'default';
  const labelSize = FONTS_SIZES.labelWithPrice.label[size];
  const priceSize = FONTS_SIZES.labelWithPrice.price[size];
  return (
    <Box flexDirection="row" alignItems="baseline" gap="m" marginTop={marginTop}>
      <Text
        flex={1}
        fontSize={labelSize}
        lineHeight={getLineHeight(labelSize)}
        color={size}
        fontFamily={highlighted ? 'medium' : 'regular'}
      >
        {label}
      </Text>
      <Text
        fontSize={priceSize}
        lineHeight={getLineHeight(priceSize)}
        color={highlighted ? 'primary' : 'highlighted'}
        fontFamily={highlighted ? 'bold' : 'regular'}
      >
        {price}
      </Text>
    </Box>
  );
}
