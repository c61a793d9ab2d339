import { SvgIcon, type SvgIconProps } from '../primitives/SvgIcon';
import { TEXT_FIELD_ICON_DEFAULT_DIMENSIONS } from './textFieldConstants';

export function TextFieldIcon(props: SvgIconProps) {
  return (
    <SvgIcon
      width={TEXT_FIELD_ICON_DEFAULT_DIMENSIONS}
      height={TEXT_FIELD_ICON_DEFAULT_DIMENSIONS}
      color="textFieldIconColor"
      {...props}
    />
  );
}
