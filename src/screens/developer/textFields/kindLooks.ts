import type { TextFieldColor } from '@/components/fields/FieldFrame';
import { type FieldKind, FieldKinds } from '../options';

const COLORS: Partial<Record<FieldKind, TextFieldColor>> = {
  [FieldKinds.Active]: 'primary',
  [FieldKinds.Error]: 'error',
  [FieldKinds.Success]: 'success',
};

export function getKindLook(kind: FieldKind) {
  return { color: COLORS[kind], disabled: kind === FieldKinds.Disabled };
}
