import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { ICON_BUTTON_SIZE } from '@/components/buttons/IconButton';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import type { FieldName } from '@/forms/fields/fieldName';
import { type FieldError, FormField } from '@/forms/fields/FormField';
import type { DocumentPickerAsset } from '@/platform/picked-documents';
import TrashIcon from '@assets/icons/trash.svg';
import { Fragment } from 'react';
import { type FieldValues, get, useFieldArray, useFormContext, useFormState } from 'react-hook-form';
import { z } from 'zod';
import { PickDocumentButton, type PickDocumentButtonProps } from './PickDocumentButton';

const ICON_SIZE = 18;

export const documentPickerAssetSchema = z.object({
  name: z.string().min(1),
  uri: z.string().min(1),
  size: z.number().optional(),
  mimeType: z.string().optional(),
  lastModified: z.number().optional(),
  file: z.custom<File>().optional(),
});

/**
 * The error of the whole list, or one error for each file. When this field is validated alone, the form library returns
 * an array that has the error of the whole list as `root`.
 */
type FilesError = FieldError | (FieldError[] & { root?: FieldError });

interface ControlledDocumentPickerProps<Values extends FieldValues> extends Omit<BoxProps, 'children'> {
  controllerName: FieldName<Values>;
  pickDocumentButtonProps?: Omit<PickDocumentButtonProps, 'onPick'>;
}

/** A form field that holds a list of files. Submitting the form uploads them; see `uploadLegalDocuments`. */
export function ControlledDocumentPicker<Values extends FieldValues = never>({
  controllerName,
  pickDocumentButtonProps,
  ...props
}: ControlledDocumentPickerProps<Values>) {
  const { trigger } = useFormContext();
  const { errors } = useFormState({ name: controllerName });
  const { fields, append, remove } = useFieldArray<FieldValues, string, 'key'>({
    name: controllerName,
    keyName: 'key',
  });
  const files = fields as (DocumentPickerAsset & { key: string })[];
  const error: FilesError | undefined = get(errors, controllerName);

  const change = (changeList: () => void) => {
    changeList();
    void trigger(controllerName);
  };

  return (
    <Box {...props}>
      {files.length > 0 && (
        <Box marginVertical="sToM">
          {files.map(({ key, name }, index) => (
            <Fragment key={key}>
              {index > 0 && <Separator />}
              <PickedDocument name={name} onRemove={() => change(() => remove(index))} />
            </Fragment>
          ))}
        </Box>
      )}
      <FormField
        controllerName={controllerName}
        error={Array.isArray(error) ? (error.root ?? error.find(Boolean)) : error}
      >
        <PickDocumentButton
          onPick={(document) => change(() => append(document))}
          {...pickDocumentButtonProps}
        />
      </FormField>
    </Box>
  );
}

function PickedDocument({ name, onRemove }: { name: string; onRemove: () => void }) {
  return (
    <PressableHighlight
      aria-label={`${ACCESSIBILITY_NAMES.removeDocument} ${name}`}
      flexDirection="row"
      alignItems="center"
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={onRemove}
    >
      <Text flex={1} color="highlighted" numberOfLines={1} ellipsizeMode="middle">
        {name}
      </Text>
      <SvgIcon icon={TrashIcon} width={ICON_SIZE} height={ICON_SIZE} color="error" marginLeft="l" />
    </PressableHighlight>
  );
}

function Separator() {
  return (
    <Box marginRight="l">
      <Box
        height={1}
        marginVertical="sToM"
        backgroundColor="dividerDefault"
        style={{ marginRight: ICON_BUTTON_SIZE }}
      />
    </Box>
  );
}
