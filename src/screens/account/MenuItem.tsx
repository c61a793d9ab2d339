import { ListItem, type ListItemProps, ListItemTitle } from '@/components/lists/ListItem';
import { Box } from '@/components/primitives/Box';
import type { ReactNode } from 'react';

interface MenuItemProps extends Omit<ListItemProps, 'children'> {
  title: ReactNode;
  children?: ReactNode;
}

/** A row that opens one of the account's screens. `children` stand after the title. */
export function MenuItem({ title, children, ...props }: MenuItemProps) {
  return (
    <ListItem borderWidth={1} borderColor="secondary" {...props}>
      <Box flex={1} flexDirection="row" alignItems="center">
        <ListItemTitle flex={1}>{title}</ListItemTitle>
        {children}
      </Box>
    </ListItem>
  );
}
