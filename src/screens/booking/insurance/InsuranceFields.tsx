import { transformPriceToFormattedPrice } from '@/api/money';
import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Link } from '@/components/page/Link';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { Radio } from '@/forms/choices/Radio';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { FREE_INSURANCE_CONDITIONS_URL, PAID_INSURANCE_CONDITIONS_URL } from './insuranceConditions';
import { InsuranceSelectField } from './InsuranceSelectField';
import type { InsuranceStepValues } from './insuranceStepData';

interface InsuranceFieldsProps extends Omit<BoxProps, 'children'> {
  /** Price of the delivery without insurance, in cents. */
  proposal: number;
}

/** The choice between the free insurance and a paid one for goods of higher value. */
export function InsuranceFields({ proposal, ...props }: InsuranceFieldsProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.insurance' });
  const { setValue } = useFormContext<InsuranceStepValues>();
  const isPaid = Boolean(useWatch<InsuranceStepValues>({ name: 'isPaidInsuranceSelected' }));
  const plan = useWatch<InsuranceStepValues, 'insurance'>({ name: 'insurance' });

  return (
    <Box {...props}>
      <Text role="heading" variant="heading2" color="highlighted">
        {t('label')}
      </Text>
      <Text marginTop="xs">
        <RichText t={t} i18nKey="subLabel" components={{ Highlighted: <Text fontFamily="semiBold" /> }} />
      </Text>
      <Box role="radiogroup" aria-label={t('label')}>
        <Insurance
          title={t('fields.paid.label')}
          conditionsUrl={PAID_INSURANCE_CONDITIONS_URL}
          price={proposal + (plan?.price ?? 0)}
          isSelected={isPaid}
          setIsSelected={() => setValue('isPaidInsuranceSelected', true)}
          fields={<InsuranceSelectField />}
        />
        <Insurance
          title={t('fields.free.label')}
          conditionsUrl={FREE_INSURANCE_CONDITIONS_URL}
          price={proposal}
          isSelected={!isPaid}
          setIsSelected={() => setValue('isPaidInsuranceSelected', false)}
        />
      </Box>
    </Box>
  );
}

interface InsuranceProps {
  title: string;
  conditionsUrl: string;
  price: number;
  isSelected: boolean;
  setIsSelected: () => void;
  fields?: ReactNode;
}

function Insurance({ title, conditionsUrl, price, isSelected, setIsSelected, fields }: InsuranceProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.insurance.fields.commons' });
  return (
    <Box
      marginTop="m"
      padding="m"
      gap="sToM"
      borderWidth={1}
      borderRadius="s"
      borderColor={isSelected ? 'primary' : 'secondary'}
    >
      <Text variant="heading3" color={isSelected ? 'primary' : 'highlighted'}>
        {title}
      </Text>
      <PressableHighlight
        role="link"
        alignSelf="flex-start"
        hitSlop={12}
        onPress={() => WebBrowser.openBrowser(conditionsUrl)}
      >
        <Link variant="bodySmall" color="highlighted" displayArrow={false}>
          {t('seeConditions')}
        </Link>
      </PressableHighlight>
      {fields}
      <Box flexDirection="row" flexWrap="wrap" alignItems="flex-end" justifyContent="space-between" gap="s">
        <Box>
          <Text fontFamily="bold">{t('deliveryPrice')}</Text>
          <Text variant="heading1" color="primary">
            {`${transformPriceToFormattedPrice(price)} €`}
          </Text>
        </Box>
        <Button
          role="radio"
          aria-checked={isSelected}
          aria-label={title}
          variant="contained"
          color={isSelected ? 'primary' : 'secondary'}
          size="small"
          onPress={isSelected ? undefined : setIsSelected}
        >
          {({ contentColor }) => (
            <Box flexDirection="row" alignItems="center" gap="s">
              <Radio color={isSelected ? 'primaryContrast' : 'primary'} value={isSelected} />
              <Text customColor={contentColor}>{isSelected ? t('selected') : t('select')}</Text>
            </Box>
          )}
        </Button>
      </Box>
    </Box>
  );
}
