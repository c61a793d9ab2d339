import { IconButton } from '@/components/buttons/IconButton';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { createControlledField } from '@/forms/fields/createControlledField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { WholeNumberField } from '@/forms/fields/WholeNumberField';
import { useTranslation } from '@/i18n/useTranslation';
import MinusIcon from '@assets/icons/minus.svg';
import PlusIcon from '@assets/icons/plus.svg';
import PriceIcon from '@assets/icons/tag.svg';
import {
  getOfferPriceError,
  getOfferPriceState,
  liftToOfferMinPrice,
  OFFER_PRICE_STATE_COLORS,
  type OfferPrice,
  readOfferPrice,
  stepOfferPrice,
} from './offerPrice';

const ICON_SIZE = 22;
const INPUT_LOOK = { fontSize: 20 };
const CURRENCY_LOOK = { fontSize: 24, lineHeight: 30 };

interface PriceFieldProps extends Omit<FormFieldProps, 'children'> {
  value: OfferPrice;
  onChange: (price: OfferPrice) => void;
  /** The recommended price in cents, which sets the minimum and the colour. */
  recommendedValue?: number;
  isInBottomModal?: boolean;
  /** Shows a text that compares the price with the recommended one, instead of the message about the minimum. */
  showStateAlert?: boolean;
  /** Shows by the colour of the border how the price compares with the recommended one. */
  showColorIndicator?: boolean;
  onSubmitEditing?: () => unknown;
}

function PriceField({
  value,
  onChange,
  recommendedValue,
  isInBottomModal,
  showStateAlert = false,
  showColorIndicator = true,
  onSubmitEditing,
  ...props
}: PriceFieldProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.offerPriceField' });
  const { label = t('label') } = props;
  const error = props.error ?? (showStateAlert ? undefined : getOfferPriceError(value, recommendedValue, t));
  const state = getOfferPriceState(value === '' ? 0 : (value ?? undefined), recommendedValue);
  const stateColor = OFFER_PRICE_STATE_COLORS[state];

  return (
    <FormField {...props} error={error}>
      <Box flexDirection="row" alignItems="center" gap="s">
        <WholeNumberField
          flex={1}
          value={value}
          text={typeof value === 'number' ? String(value / 100) : ''}
          readText={readOfferPrice}
          onChange={onChange}
          color={error ? 'error' : showColorIndicator ? stateColor : 'default'}
          beforeInput={<SvgIcon icon={PriceIcon} width={ICON_SIZE} height={ICON_SIZE} />}
          afterInput={
            <Text color="highlighted" style={CURRENCY_LOOK}>
              €
            </Text>
          }
          textInputProps={{
            'aria-label': label,
            isInBottomModal,
            maxLength: 8,
            style: INPUT_LOOK,
            onSubmitEditing,
            onBlur: () => onChange(liftToOfferMinPrice(value, recommendedValue)),
          }}
        />
        <IconButton
          icon={MinusIcon}
          aria-label={t('remove')}
          color="secondary"
          onPress={() => onChange(stepOfferPrice(value, 'remove', recommendedValue))}
        />
        <IconButton
          icon={PlusIcon}
          aria-label={t('add')}
          color="secondary"
          onPress={() => onChange(stepOfferPrice(value, 'add', recommendedValue))}
        />
      </Box>
      {showStateAlert && value ? (
        <Text role="status" variant="bodySmall" color={stateColor} marginTop="xs">
          {t(`stateMessages.${state}`)}
        </Text>
      ) : null}
    </FormField>
  );
}

/** A field for a price in cents, which is typed and stepped in whole euros. */
export const OfferPriceField = createControlledField(PriceField);
