export const ICON_BUTTON_SIZE = 40;
export const ICON_SIZE_DEFAULT = 16;
export const ICON_SIZE_LARGE = 24;

export const ICON_SIZES = ['default', 'large'] as const;

export type IconButtonIconSize = (typeof ICON_SIZES)[number];

export function getIconSizeProps(size: IconButtonIconSize): { width: number; height: number } {
  const side = size === 'large' ? ICON_SIZE_LARGE : ICON_SIZE_DEFAULT;
  return { width: side, height: side };
}
