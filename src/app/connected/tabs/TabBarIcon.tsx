import { SvgIcon, type Drawing } from '@/components/primitives/SvgIcon';

export function TabBarIcon({ focused, icon }: { focused: boolean; icon: Drawing }) {
  return (
    <SvgIcon
      icon={icon}
      width={22}
      height={22}
      color={focused ? 'navBarItemFocusedIcon' : 'navBarItemIcon'}
    />
  );
}
