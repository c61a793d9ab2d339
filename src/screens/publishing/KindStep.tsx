import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Text } from '@/components/primitives/Text';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import type { WizardStepData } from '@/forms/wizard/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';
import { DEFAULT_KIND_VALUE, KINDS } from './kinds';
import { usePublishRideStack } from './PublishRideStackContext';
import { PublishStepLayout } from './PublishStepLayout';
import type { KindStepValues } from './stepsValues';

export const KIND_STEP = {
  component: KindStep,
  getValidationSchema: () => z.object({ kind: z.enum(KINDS) }),
  getDefaultValues: () => ({ kind: DEFAULT_KIND_VALUE }),
} satisfies WizardStepData;

function KindStep() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.kind.fields.kind' });
  const { setKind } = usePublishRideStack();
  const kind = useWatch<KindStepValues, 'kind'>({ name: 'kind' });
  // Tell the wizard the chosen kind, on which its list of steps depends.
  useEffect(() => setKind?.(kind), [kind, setKind]);

  return (
    <PublishStepLayout>
      <Text marginBottom="l">{t('preLabel')}</Text>
      <FieldsSectionTitle>{t('label')}</FieldsSectionTitle>
      <ControlledRadioButtons<KindStepValues>
        controllerName="kind"
        aria-label={t('label')}
        variant="row"
        items={Object.fromEntries(KINDS.map((key) => [key, { label: t(`kinds.${key}`) }]))}
      />
    </PublishStepLayout>
  );
}
