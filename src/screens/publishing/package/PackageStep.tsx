import { Button } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import AddObjectIcon from '@assets/icons/plus.svg';
import { useFieldArray } from 'react-hook-form';
import { PublishStepLayout } from '../PublishStepLayout';
import type { PackageStepValues } from '../stepsValues';
import { ObjectFields } from './ObjectFields';
import { getPackageStepDefaultValues } from './packageStepData';

/** The objects to be carried, in one block each. */
export function PackageStep() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.package.fields.objects' });
  const { fields, append, remove } = useFieldArray<PackageStepValues, 'objects', 'key'>({
    name: 'objects',
    keyName: 'key',
  });

  return (
    <PublishStepLayout>
      {fields.map(({ key }, index) => (
        <ObjectFields key={key} index={index} onRemove={index > 0 ? () => remove(index) : undefined} />
      ))}
      <Button
        variant="contained"
        color="secondary"
        size="small"
        startIcon={AddObjectIcon}
        marginTop="l"
        onPress={() => append(getPackageStepDefaultValues().objects, { shouldFocus: false })}
      >
        {t('addObjectButton.label')}
      </Button>
    </PublishStepLayout>
  );
}
