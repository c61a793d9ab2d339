import { DatesRangeField } from '@/components/calendar/DatesRangeField';
import type { TextFieldColor } from '@/components/fields/FieldFrame';
import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import type { BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { upperFirst } from '@/components/upperFirst';
import { log } from '@/core/log';
import { FormField } from '@/forms/fields/FormField';
import EyeIcon from '@assets/icons/eye.svg';
import MailIcon from '@assets/icons/mail.svg';
import { FormProvider, useForm } from 'react-hook-form';
import { GalleryScreen } from './GalleryScreen';
import { type FieldKind, FieldKinds } from './options';

const SECTIONS = Object.values(FieldKinds);

export function TextFieldsScreen() {
  const form = useForm();
  return (
    // Provide a form, without which `FormField` does not render.
    <FormProvider {...form}>
      <GalleryScreen title="TextFields">
        {SECTIONS.map((kind) => [
          <FieldsSectionTitle key={kind}>{upperFirst(kind)}</FieldsSectionTitle>,
          <WithBothIcons key={`${kind} 1`} kind={kind} marginBottom="m" />,
          <WithLeftIcon key={`${kind} 2`} kind={kind} marginBottom="m" />,
          <WithRightIcon key={`${kind} 3`} kind={kind} marginBottom="m" />,
          <WithRange key={`${kind} 4`} kind={kind} marginBottom="l" />,
        ])}
      </GalleryScreen>
    </FormProvider>
  );
}

const FIRST_ICON = <TextFieldIcon icon={MailIcon} />;
const LAST_ICON = <SvgIcon icon={EyeIcon} color="textFieldIconColor" />;

function WithBothIcons(props: DemonstrationProps) {
  return (
    <DemonstrationField name="withBothIcons" {...props}>
      <DemonstrationInput kind={props.kind} beforeInput={FIRST_ICON} afterInput={LAST_ICON} />
    </DemonstrationField>
  );
}

function WithLeftIcon(props: DemonstrationProps) {
  return (
    <DemonstrationField name="withLeftIcon" {...props}>
      <DemonstrationInput kind={props.kind} beforeInput={FIRST_ICON} />
    </DemonstrationField>
  );
}

function WithRightIcon(props: DemonstrationProps) {
  return (
    <DemonstrationField name="withRightIcon" {...props}>
      <DemonstrationInput kind={props.kind} afterInput={LAST_ICON} />
    </DemonstrationField>
  );
}

function WithRange(props: DemonstrationProps) {
  const isFilled = props.kind === FieldKinds.Filled;
  return (
    <DemonstrationField name="withRange" {...props}>
      <DatesRangeField
        label="Input title"
        range={isFilled ? { start: '2022-01-01', end: '2022-02-01' } : null}
        onChange={(range) => log('WithRange', JSON.stringify(range))}
        {...getKindLook(props.kind)}
      />
    </DemonstrationField>
  );
}

function DemonstrationInput({ kind, ...props }: TextFieldProps & { kind: FieldKind }) {
  return (
    <TextField
      textInputProps={{
        'aria-label': 'Input title',
        placeholder: 'Placeholder',
        value: kind === FieldKinds.Filled ? 'Coucou les amis' : undefined,
      }}
      {...getKindLook(kind)}
      {...props}
    />
  );
}

interface DemonstrationProps extends Omit<BoxProps, 'children'> {
  kind: FieldKind;
}

interface DemonstrationFieldProps extends DemonstrationProps {
  name: string;
  children: BoxProps['children'];
}

/** The label, state and error of a field in the catalogue. */
function DemonstrationField({ name, kind, ...props }: DemonstrationFieldProps) {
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

const COLORS: Partial<Record<FieldKind, TextFieldColor>> = {
  [FieldKinds.Active]: 'primary',
  [FieldKinds.Error]: 'error',
  [FieldKinds.Success]: 'success',
};

function getKindLook(kind: FieldKind) {
  return { color: COLORS[kind], disabled: kind === FieldKinds.Disabled };
}
