import { type Drawing, SvgIcon } from '../primitives/SvgIcon';

export const MODAL_ICON_DIMENSIONS = 44;

export function ModalIcon({ icon }: { icon: Drawing }) {
  return (
    <SvgIcon
      icon={icon}
      width={MODAL_ICON_DIMENSIONS}
      height={MODAL_ICON_DIMENSIONS}
      color="primary"
      alignSelf="center"
      marginBottom="sToM"
    />
  );
}
