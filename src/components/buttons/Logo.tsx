import LogoDrawing from '@assets/logo.svg';
import { SvgIcon, type SvgIconProps } from '../primitives/SvgIcon';

const LOGO_BASE_WIDTH = 136;
const LOGO_BASE_HEIGHT = 46;

interface LogoProps extends Omit<SvgIconProps, 'icon'> {
  scale?: number;
}

export function Logo({ scale = 1.7, color = 'primary', ...props }: LogoProps) {
  return (
    <SvgIcon
      icon={LogoDrawing}
      width={LOGO_BASE_WIDTH * scale}
      height={LOGO_BASE_HEIGHT * scale}
      color={color}
      {...props}
    />
  );
}
