import { Box, type BoxProps } from '@/components/primitives/Box';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { Fragment, type ReactNode } from 'react';
import { useRidePage } from './RideContext';

type Page = ReturnType<typeof useRidePage> & { currentUserId?: number };

/** Renders the button of each action. */
export type ActionElements<Name extends string> = Record<Name, (page: Page) => ReactNode>;

interface ActionBlockProps<Name extends string> extends Omit<BoxProps, 'children'> {
  /** Names the actions that the viewer may take. */
  getActions: (page: Page) => Name[];
  elements: ActionElements<Name>;
}

/** The buttons of the actions that `getActions` names, below each other. */
export function ActionBlock<Name extends string>({ getActions, elements, ...props }: ActionBlockProps<Name>) {
  const page = { ...useRidePage(), currentUserId: useCurrentUserId() };
  const actions = getActions(page);

  if (actions.length === 0) return null;
  return (
    <Box gap="m" {...props}>
      {actions.map((action) => (
        <Fragment key={action}>{elements[action](page)}</Fragment>
      ))}
    </Box>
  );
}
