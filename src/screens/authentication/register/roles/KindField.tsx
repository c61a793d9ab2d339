import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { useIsSignedIn } from '@/session/useIsSignedIn';

interface KindFieldProps<Kind extends string> {
  /** The question, as it stands above the field. */
  title: string;
  kinds: readonly Kind[];
  getLabel: (kind: Kind) => string;
}

/** The one choice of a role step; an account that exists has made it already. */
export function KindField<Kind extends string>({ title, kinds, getLabel }: KindFieldProps<Kind>) {
  const isSignedIn = useIsSignedIn();
  const items = kinds.map((kind) => [kind, { label: getLabel(kind), disabled: isSignedIn }]);
  return (
    <ControlledRadioButtons
      aria-label={title}
      controllerName="kind"
      variant="row"
      items={Object.fromEntries(items)}
    />
  );
}
