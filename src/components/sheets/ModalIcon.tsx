import { type SvgComponent, SvgIcon } from '../primitives/SvgIcon';

const MODAL_ICON_DIMENSIONS = 44;

export function ModalIcon({ icon, size = MODAL_ICON_DIMENSIONS }: { icon: SvgComponent; size?: number }) {
  return (
    <SvgIcon icon={icon} width={size} height={size} color="primary" alignSelf="center" marginBottom="sToM" />
  );
}
