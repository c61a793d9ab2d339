import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { useIsSignedIn } from '@/session/useCurrentUser';
import { RegisterProgressionStepper } from '../RegisterProgressionStepper';
import { RegisterStepLayout } from '../RegisterStepLayout';

interface KindStepProps<Kind extends string> {
  title: string;
  kinds: readonly Kind[];
  getLabel: (kind: Kind) => string;
}

/** One choice, which an account that exists has made already. */
export function KindStep<Kind extends string>({ title, kinds, getLabel }: KindStepProps<Kind>) {
  const isSignedIn = useIsSignedIn();
  const items = kinds.map((kind) => [kind, { label: getLabel(kind), disabled: isSignedIn }]);
  return (
    <RegisterStepLayout footer={<StepFooter />}>
      <RegisterProgressionStepper />
      <FieldsSectionTitle>{title}</FieldsSectionTitle>
      <ControlledRadioButtons
        aria-label={title}
        controllerName="kind"
        variant="row"
        items={Object.fromEntries(items)}
      />
    </RegisterStepLayout>
  );
}
