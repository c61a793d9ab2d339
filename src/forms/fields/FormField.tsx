import { DISABLED_FIELDS_OPACITY } from '@/components/fields/textFieldConstants';
import { ScrollIntoViewContext } from '@/components/page/ScrollViewWithInputs';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text, type TextProps } from '@/components/primitives/Text';
import { useLiveText } from '@/components/useAnnouncement';
import { use, useRef } from 'react';
import type { View } from 'react-native';
import { useShownField } from './useShownField';

export const FORM_FIELD_LABEL_MARGIN_BOTTOM = 'xs';

/** How long to wait before scrolling to an invalid field, in milliseconds: the error texts must be laid out first. */
const SCROLL_DELAY = 100;

export type FieldError = string | { message?: string };

export interface FormFieldProps extends BoxProps {
  label?: string;
  /** Adds a star to the label. */
  required?: boolean;
  error?: FieldError;
  disabled?: boolean;
  /** The path of the value in the form. With it, the field scrolls into view when the form focuses it. */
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
  const message = getMessageFromFormFieldError(error);
  useLiveText(message ? [label, message].filter(Boolean).join(' : ') : undefined);
  const content = (
    <>
      {label ? (
        <FormFieldLabel disabled={disabled} marginBottom={FORM_FIELD_LABEL_MARGIN_BOTTOM}>
          {label}
          {required && <Text color={error ? 'error' : 'highlighted'}> *</Text>}
        </FormFieldLabel>
      ) : null}
      {children}
      {error ? <FormFieldError marginTop="xs">{message}</FormFieldError> : null}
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

function FormFieldLabel({ disabled, ...props }: TextProps) {
  return (
    <Text
      variant="bodySmall"
      color="highlighted"
      opacity={disabled ? DISABLED_FIELDS_OPACITY : undefined}
      {...props}
    />
  );
}

function FormFieldError(props: TextProps) {
  return <Text aria-live="polite" variant="bodySmall" color="error" {...props} />;
}

function getMessageFromFormFieldError(error: FieldError | undefined): string | null {
  if (typeof error === 'string') return error;
  return error?.message || null;
}

interface ScrollIntoViewHandlerProps extends Omit<BoxProps, 'ref'> {
  controllerName: string;
}

/** Scrolls into view when the form focuses the field. The input itself is not focused, so that no keyboard opens. */
function ScrollIntoViewHandler({ controllerName, ...props }: ScrollIntoViewHandlerProps) {
  const frame = useRef<View>(null);
  const scrollIntoView = use(ScrollIntoViewContext);
  const showFrame = () => {
    if (frame.current) scrollIntoView?.(frame.current);
  };
  useShownField(controllerName, () => setTimeout(showFrame, SCROLL_DELAY));

  return <Box ref={frame} {...props} />;
}
