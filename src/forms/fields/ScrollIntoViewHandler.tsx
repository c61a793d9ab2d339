import { ScrollIntoViewContext } from '@/components/page/ScrollIntoViewContext';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { use, useEffect, useRef } from 'react';
import { useController } from 'react-hook-form';
import type { View } from 'react-native';

/** Leaves the error texts the time to take their place. */
const SCROLL_DELAY = 100;

interface ScrollIntoViewHandlerProps extends Omit<BoxProps, 'ref'> {
  controllerName: string;
}

/** Stands for the field when the form wants to focus it: the frame shows itself and the keyboard stays away. */
export function ScrollIntoViewHandler({ controllerName, ...props }: ScrollIntoViewHandlerProps) {
  const frame = useRef<View>(null);
  const scrollIntoView = use(ScrollIntoViewContext);
  const { field } = useController({ name: controllerName });

  useEffect(() => {
    const showFrame = () => {
      if (frame.current) scrollIntoView?.(frame.current);
    };
    field.ref({ focus: () => setTimeout(showFrame, SCROLL_DELAY) });
  });

  return <Box ref={frame} {...props} />;
}
