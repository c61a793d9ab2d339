import { DatesRangeField } from '@/components/calendar/DatesRangeField';
import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { log } from '@/core/log';
import EyeIcon from '@assets/icons/eye.svg';
import MailIcon from '@assets/icons/mail.svg';
import { type FieldKind, FieldKinds } from '../options';
import { DemonstrationField, type DemonstrationProps } from './DemonstrationField';
import { getKindLook } from './kindLooks';

const FIRST_ICON = <TextFieldIcon icon={MailIcon} />;
const LAST_ICON = <SvgIcon icon={EyeIcon} color="textFieldIconColor" />;

export function WithBothIcons(props: DemonstrationProps) {
  return (
    <DemonstrationField name="withBothIcons" {...props}>
      <DemonstrationInput kind={props.kind} beforeInput={FIRST_ICON} afterInput={LAST_ICON} />
    </DemonstrationField>
  );
}

export function WithLeftIcon(props: DemonstrationProps) {
  return (
    <DemonstrationField name="withLeftIcon" {...props}>
      <DemonstrationInput kind={props.kind} beforeInput={FIRST_ICON} />
    </DemonstrationField>
  );
}

export function WithRightIcon(props: DemonstrationProps) {
  return (
    <DemonstrationField name="withRightIcon" {...props}>
      <DemonstrationInput kind={props.kind} afterInput={LAST_ICON} />
    </DemonstrationField>
  );
}

export function WithRange(props: DemonstrationProps) {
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
