import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { FormFieldError } from './FormFieldError';
import { FORM_FIELD_LABEL_MARGIN_BOTTOM, FormFieldLabel } from './FormFieldLabel';
import { type FieldError, getMessageFromFormFieldError } from './getMessageFromFormFieldError';
import { ScrollIntoViewHandler } from './ScrollIntoViewHandler';

export interface FormFieldProps extends BoxProps {
  label?: string;
  /** Adds a star to the label. */
  required?: boolean;
  error?: FieldError;
  disabled?: boolean;
  /** Path of the value in the form; the frame then scrolls into view when the form asks for the field's attention. */
  controllerName?: string;
}

export function FormField({
  label,
  required,
  error,
  disabled,
  controllerName,
  children,
  ...props
}: FormFieldProps) {
  const content = (
    <>
      {label ? (
        <FormFieldLabel disabled={disabled} marginBottom={FORM_FIELD_LABEL_MARGIN_BOTTOM}>
          {label}
          {required && <Text color={error ? 'error' : 'highlighted'}> *</Text>}
        </FormFieldLabel>
      ) : null}
      {children}
      {error ? <FormFieldError marginTop="xs">{getMessageFromFormFieldError(error)}</FormFieldError> : null}
    </>
  );

  return controllerName ? (
    <ScrollIntoViewHandler controllerName={controllerName} {...props}>
      {content}
    </ScrollIntoViewHandler>
  ) : (
    <Box {...props}>{content}</Box>
  );
}
