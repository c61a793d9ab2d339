import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { upperFirst } from '@/components/upperFirst';
import { FormProvider, useForm } from 'react-hook-form';
import { GalleryScreen } from '../GalleryScreen';
import { FieldKinds } from '../options';
import { WithBothIcons, WithLeftIcon, WithRange, WithRightIcon } from './demonstrationFields';

const SECTIONS = Object.values(FieldKinds);

export function TextFieldsScreen() {
  const form = useForm();
  return (
    // Fields with a name need a form around them.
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
