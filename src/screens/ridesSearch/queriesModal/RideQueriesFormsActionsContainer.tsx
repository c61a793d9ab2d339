import { Box, type BoxProps } from '@/components/primitives/Box';
import { useActionsBarBottom } from './useActionsBarBottom';

/** The actions of a criteria form, laid over its lower end. */
export function RideQueriesFormsActionsContainer(props: BoxProps) {
  const bottom = useActionsBarBottom();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      position="absolute"
      left={0}
      right={0}
      paddingHorizontal="m"
      style={{ bottom }}
      {...props}
    />
  );
}
