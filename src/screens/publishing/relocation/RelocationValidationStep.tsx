import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { ControlledCheckboxAndContent } from '@/forms/fields/ControlledCheckboxAndContent';
import { ControlledImagesPicker } from '@/forms/fields/ControlledImagesPicker';
import { ControlledComplementaryInfosField } from '@/forms/fields/namedTextFields';
import { useTranslation } from '@/i18n/useTranslation';
import { PublishStepLayout } from '../PublishStepLayout';
import type { RelocationValidationStepValues } from '../stepsValues';

/** The last step of a move: photos and remarks for the movers. */
export function RelocationValidationStep() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.relocationValidation.fields' });
  return (
    <PublishStepLayout>
      <FieldsSectionTitle>{t('images.title')}</FieldsSectionTitle>
      <Card color="secondary" marginBottom="m">
        {t('images.hint')}
      </Card>
      <ControlledImagesPicker<RelocationValidationStepValues>
        controllerName="images"
        keepsPhotos
        marginBottom="l"
      />
      <FieldsSectionTitle>{t('complementaryInfos.title')}</FieldsSectionTitle>
      <Card color="secondary" marginBottom="m">
        {t('complementaryInfos.hint')}
      </Card>
      <ControlledComplementaryInfosField<RelocationValidationStepValues>
        controllerName="complementaryInfos"
        marginBottom="l"
      />
      <ControlledCheckboxAndContent<RelocationValidationStepValues> controllerName="hasHeavyObjects">
        {t('hasHeavyObjects.label')}
      </ControlledCheckboxAndContent>
    </PublishStepLayout>
  );
}
