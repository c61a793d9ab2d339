import { Box, type BoxProps } from '@/components/primitives/Box';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { Fragment, type ReactNode } from 'react';
import { useRidePage } from '../RideContext';

/** How to draw each action, by the name that the rules give it. */
export type ActionElements<Name extends string> = {
  [Action in Name]?: (page: ReturnType<typeof useRidePage> & { currentUserId?: number }) => ReactNode;
};

interface ActionBlockProps<Name extends string> extends Omit<BoxProps, 'children'> {
  actions: Name[];
  elements: ActionElements<Name>;
}

/** Actions below each other; nothing at all where there is none. */
export function ActionBlock<Name extends string>({ actions, elements, ...props }: ActionBlockProps<Name>) {
  const page = { ...useRidePage(), currentUserId: useCurrentUserId() };
  const shownActions = actions.filter((action) => elements[action]);
  if (shownActions.length === 0) return null;
  return (
    <Box gap="m" {...props}>
      {shownActions.map((action) => (
        <Fragment key={action}>{elements[action]?.(page)}</Fragment>
      ))}
    </Box>
  );
}
