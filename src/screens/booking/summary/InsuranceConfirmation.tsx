import type { Offer } from '@/api/records/offer';
import { OpenBrowserLink } from '@/components/page/OpenBrowserLink';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ControlledBirthDateField } from '@/forms/fields/ControlledBirthDateField';
import { ControlledCheckboxAndContent } from '@/forms/fields/ControlledCheckboxAndContent';
import { ControlledFirstNameField, ControlledLastNameField } from '@/forms/fields/namedTextFields';
import { RichText, withoutTags } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { ControlledComplexLocation } from '../../places/ControlledComplexLocation';
import { useBookRideStack } from '../BookRideStackContext';
import {
  FREE_INSURANCE_CONDITIONS_URL,
  PAID_INSURANCE_CONDITIONS_URL,
} from '../insurance/insuranceConditions';
import { getInsuranceCode, getPaidInsurance } from '../insurance/insuranceStepData';
import type { SummaryStepValues } from './summaryStepData';

/** The checkbox for the insurance conditions and, for a paid insurance, the fields about the insured person. */
export function InsuranceConfirmation(props: Omit<BoxProps, 'children'>) {
  const insurance = getPaidInsurance(useBookRideStack().offer);
  return (
    <Box gap="l" {...props}>
      <ConfirmInsuranceChoiceField insurance={insurance} />
      {insurance && <InsuredContactInfosFields />}
    </Box>
  );
}

function ConfirmInsuranceChoiceField({ insurance }: Pick<Offer, 'insurance'>) {
  const { t } = useTranslation('rides', {
    keyPrefix: 'book.steps.payment.fields.insurance.fields.confirmInsuranceChoice.content',
  });
  const url = insurance ? PAID_INSURANCE_CONDITIONS_URL : FREE_INSURANCE_CONDITIONS_URL;
  const name = insurance ? t('withPaidInsurance', { upTo: insurance.max }) : t('withFreeInsurance');
  const components = { LinkToTerms: <OpenBrowserLink url={url} /> };
  return (
    <ControlledCheckboxAndContent<SummaryStepValues>
      controllerName="confirmInsuranceChoice"
      checkedValue={getInsuranceCode({ insurance })}
      aria-label={withoutTags(name)}
    >
      <Text color="highlighted">
        {insurance ? (
          <RichText
            t={t}
            i18nKey="withPaidInsurance"
            values={{ upTo: insurance.max }}
            components={components}
          />
        ) : (
          <RichText t={t} i18nKey="withFreeInsurance" components={components} />
        )}
      </Text>
    </ControlledCheckboxAndContent>
  );
}

function InsuredContactInfosFields() {
  const { t } = useTranslation('rides', {
    keyPrefix: 'book.steps.payment.fields.insurance.fields.insuredContactInfos',
  });
  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom="none">{t('title')}</FieldsSectionTitle>
      <Box flexDirection="row" gap="m">
        <ControlledFirstNameField<SummaryStepValues>
          controllerName="insuredContactInfos.firstName"
          label={t('fields.firstName.label')}
          placeholder={t('fields.firstName.placeholder')}
          flex={1}
        />
        <ControlledLastNameField<SummaryStepValues>
          controllerName="insuredContactInfos.lastName"
          label={t('fields.lastName.label')}
          placeholder={t('fields.lastName.placeholder')}
          flex={1}
        />
      </Box>
      <ControlledBirthDateField<SummaryStepValues>
        controllerName="insuredContactInfos.birthDate"
        label={t('fields.birthDate.label')}
      />
      <ControlledComplexLocation<SummaryStepValues>
        useCustomLocationControllerName="insuredContactInfos.useCustomLocation"
        geocodedLocationControllerName="insuredContactInfos.geocodedLocation"
        formattedLocationControllerName="insuredContactInfos.formattedLocation"
        requirePreciseAddress
        label={t('fields.address.geocoded.label')}
        geocodedLocationPlaceholder={t('fields.address.geocoded.placeholder')}
        customAddressPlaceholder={t('fields.address.customAddress.placeholder')}
        customPostalCodePlaceholder={t('fields.address.customPostalCode.placeholder')}
        customCityPlaceholder={t('fields.address.customCity.placeholder')}
        customCountryPlaceholder={t('fields.address.customCountry.placeholder')}
      />
    </Box>
  );
}
