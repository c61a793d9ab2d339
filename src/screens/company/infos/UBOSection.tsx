import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card } from '@/components/cards/Card';
import { OpenBrowserLink } from '@/components/page/OpenBrowserLink';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { ControlledAddressFields } from '@/forms/fields/ControlledAddressFields';
import { ControlledBirthDateField } from '@/forms/fields/ControlledBirthDateField';
import { ControlledCountryField, ControlledNationalityField } from '@/forms/fields/ControlledCountryField';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { ControlledFirstNameField, ControlledLastNameField } from '@/forms/fields/namedTextFields';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import PlusIcon from '@assets/icons/plus.svg';
import TrashIcon from '@assets/icons/trash.svg';
import { useFieldArray } from 'react-hook-form';
import { CompanyDocument } from '../CompanyDocument';
import {
  type AssociateValues,
  DEFAULT_ASSOCIATE,
  type getDeclarationLook,
  MAX_ASSOCIATES,
} from './associates';
import type { CompanyInfos } from './companyInfos';

/** Site on which companies download their articles of association. */
const PAPPERS_URL = 'https://www.pappers.fr';

const KEY_PREFIX = 'companyInfos.sections.ubo';

type Declaration = ReturnType<typeof getDeclarationLook>;

/** The articles of association and the beneficial owners. Payments to the company are held back without them. */
export function UBOSection({ declaration }: { declaration: Declaration }) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  return (
    <Box gap="lToXl">
      <Text color="highlighted">{t('hint')}</Text>
      <CompanyStatusesField />
      <Associates declaration={declaration} />
    </Box>
  );
}

function CompanyStatusesField() {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.companyStatuses` });
  return (
    <CompanyDocument<CompanyInfos>
      type="ARTICLES_OF_ASSOCIATION"
      title={t('title')}
      hint={
        <RichText
          t={t}
          i18nKey="hint"
          components={{ PappersLink: <OpenBrowserLink color="primary" url={PAPPERS_URL} /> }}
        />
      }
      showRules
      controllerName="ubo.companyStatusesDocuments"
    />
  );
}

function Associates({ declaration: { card, canEdit } }: { declaration: Declaration }) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  // Set another `keyName`, because the default one, "id", would hide the owners' ids.
  const { fields, append, remove } = useFieldArray<CompanyInfos, 'ubo.associates', 'key'>({
    name: 'ubo.associates',
    keyName: 'key',
  });
  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom={undefined}>{t('associates.title')}</FieldsSectionTitle>
      <Text color="highlighted">{t('associates.hint')}</Text>
      {card && <Card color={card.color}>{t(`uboDeclarationState.${card.text}`)}</Card>}
      {fields.map(({ key, id }, index) => (
        <AssociateFields
          // `key` changes with each update of the list. The owner's id does not, so that their fields keep the focus.
          key={id ?? key}
          index={index}
          canEdit={canEdit}
          onRemove={index > 0 && canEdit ? () => remove(index) : undefined}
        />
      ))}
      {fields.length < MAX_ASSOCIATES && (
        <Button
          variant="contained"
          color="secondary"
          startIcon={PlusIcon}
          disabled={!canEdit}
          onPress={() => append(DEFAULT_ASSOCIATE, { shouldFocus: false })}
        >
          {t('associates.addAssociateButton.label')}
        </Button>
      )}
    </Box>
  );
}

const REMOVE_ICON_SIZE = 22;

/** The least width of a country field, below which the two fields wrap into two lines. */
const COUNTRY_MIN_WIDTH = 150;

interface AssociateFieldsProps {
  index: number;
  canEdit: boolean;
  onRemove?: () => void;
}

function AssociateFields({ index, canEdit, onRemove }: AssociateFieldsProps) {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.associates` });
  const path = `ubo.associates.${index}.` as const;
  const bind = <Name extends keyof AssociateValues>(name: Name) => ({
    controllerName: `${path}${name}` as const,
    disabled: !canEdit,
  });
  const title = t('associate', { index: index + 1 });
  return (
    <Box role="group" aria-label={title} gap="m" marginTop={index > 0 ? 'm' : undefined}>
      <Box flexDirection="row" alignItems="center">
        <FieldsSectionTitle flex={1} numberOfLines={1} marginBottom={undefined}>
          {title}
        </FieldsSectionTitle>
        {onRemove && (
          <PressableHighlight
            aria-label={`${ACCESSIBILITY_NAMES.removeAssociate} ${title}`}
            hitSlop={11}
            onPress={onRemove}
          >
            <SvgIcon icon={TrashIcon} width={REMOVE_ICON_SIZE} height={REMOVE_ICON_SIZE} color="error" />
          </PressableHighlight>
        )}
      </Box>
      <Box flexDirection="row" gap="m">
        <ControlledFirstNameField<CompanyInfos> flex={1} {...bind('firstName')} />
        <ControlledLastNameField<CompanyInfos> flex={1} {...bind('lastName')} />
      </Box>
      <ControlledAddressFields<CompanyInfos> path={path} hasComplement={false} disabled={!canEdit} />
      <ControlledCountryField<CompanyInfos>
        placeholder={t('fields.country.placeholder')}
        {...bind('country')}
      />
      <Box flexDirection="row" gap="m">
        <ControlledBirthDateField<CompanyInfos> flex={1} {...bind('birthDate')} />
        <ControlledTextField<CompanyInfos>
          flex={1}
          label={t('fields.birthCity.label')}
          textFieldProps={{
            textInputProps: { placeholder: t('fields.birthCity.placeholder'), autoCorrect: false },
          }}
          {...bind('birthCity')}
        />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap="m">
        <ControlledCountryField<CompanyInfos>
          flex={1}
          minWidth={COUNTRY_MIN_WIDTH}
          label={t('fields.birthCountry.label')}
          placeholder={t('fields.birthCountry.placeholder')}
          {...bind('birthCountry')}
        />
        <ControlledNationalityField<CompanyInfos>
          flex={1}
          minWidth={COUNTRY_MIN_WIDTH}
          placeholder={t('fields.nationality.placeholder')}
          {...bind('nationality')}
        />
      </Box>
    </Box>
  );
}
