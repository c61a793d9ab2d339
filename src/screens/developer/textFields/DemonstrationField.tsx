import type { BoxProps } from '@/components/primitives/Box';
import { FormField } from '@/forms/fields/FormField';
import { type FieldKind, FieldKinds } from '../options';

export interface DemonstrationProps extends Omit<BoxProps, 'children'> {
  kind: FieldKind;
}

interface DemonstrationFieldProps extends DemonstrationProps {
  name: string;
  children: BoxProps['children'];
}

/** The frame of all fields on show. */
export function DemonstrationField({ name, kind, ...props }: DemonstrationFieldProps) {
  return (
    <FormField
      label="Input title"
      controllerName={`${name}${kind}`}
      disabled={kind === FieldKinds.Disabled}
      error={kind === FieldKinds.Error ? { message: 'Le champ est requis !' } : undefined}
      {...props}
    />
  );
}
