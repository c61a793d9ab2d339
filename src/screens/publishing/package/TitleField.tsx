import type { RideObjectSuggestion } from '@/api/records/rideObject';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { TextField } from '@/components/fields/TextField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { useFieldError } from '@/forms/fields/useFieldError';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import { useController, useFormContext } from 'react-hook-form';
import type { ObjectName, PackageStepObject, PackageStepValues } from '../stepsValues';

interface TitleFieldProps extends Omit<FormFieldProps, 'children' | 'label' | 'error'> {
  name: ObjectName;
}

/** The title of an object. A press opens the screen with suggested titles. */
export function TitleField({ name, ...props }: TitleFieldProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.package.fields.objects.fields.title' });
  const navigation = useNavigation();
  const { setValue } = useFormContext();
  const { field } = useController<PackageStepValues, `${ObjectName}.title`>({ name: `${name}.title` });
  const error = useFieldError(field.name);
  const title = field.value;

  const choose = (choice: string | RideObjectSuggestion) => {
    for (const [key, value] of Object.entries(getObjectChanges(choice))) setValue(`${name}.${key}`, value);
  };

  return (
    <FormField label={t('label')} error={error} controllerName={field.name} {...props}>
      <PressableHighlight
        aria-label={[t('label'), title || t('placeholder')].join(' : ')}
        onPress={() => navigation.navigate('RideObjectSuggestionsModal', { value: title, onChange: choose })}
      >
        <TextField
          color={error && 'error'}
          textInputContainerProps={{ pointerEvents: 'none', 'aria-hidden': true }}
          textInputProps={{ value: title, placeholder: t('placeholder'), editable: false }}
        />
      </PressableHighlight>
    </FormField>
  );
}

/** A suggested title also fills in its usual size and weight classes. */
function getObjectChanges(choice: string | RideObjectSuggestion): Partial<PackageStepObject> {
  if (typeof choice === 'string') return { title: choice, suggestionData: null };
  const { title, format, weight } = choice;
  return {
    title,
    format,
    weight,
    knowExactDimensions: false,
    knowExactWeight: false,
    suggestionData: choice,
  };
}
