import { createControlledField } from '@/forms/fields/createControlledField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { Select } from '@/forms/select/Select';
import { useTranslation } from '@/i18n/useTranslation';

/** The last floor also stands for all above it. */
const FLOORS = [0, 1, 2, 3, 4, 5, 6, 7] as const;
const HIGHEST_FLOOR = 7;

interface FloorSelectProps extends Omit<FormFieldProps, 'children'> {
  /** 0 is the ground floor. */
  value: number | null | undefined;
  onChange: (floor: number) => void;
}

function FloorSelect({ value, onChange, ...props }: FloorSelectProps) {
  const { t } = useTranslation('rides');
  const items = Object.fromEntries(FLOORS.map((floor) => [floor, { label: t(`commons.floors.${floor}`) }]));
  return (
    <FormField {...props}>
      <Select
        label={t('publish.steps.route.fields.commons.floor')}
        title={t('publish.steps.route.fields.commons.floorModalTitle')}
        placeholder={t('publish.steps.route.fields.commons.floor')}
        items={items}
        selectedItem={value == null ? undefined : String(Math.min(value, HIGHEST_FLOOR))}
        onChange={(key) => onChange(Number(key))}
        error={props.error}
      />
    </FormField>
  );
}

export const FloorField = createControlledField<FloorSelectProps>(FloorSelect);
