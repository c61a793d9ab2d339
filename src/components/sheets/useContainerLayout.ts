import { use, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { StackContext } from './StackContext';

const NO_OFFSET = { top: 0, bottom: 0, left: 0, right: 0 };

/** What the platform's sheet would otherwise measure first, some pictures later. */
export function useContainerLayout() {
  const { getHeight } = use(StackContext);
  const [height] = useState(getHeight);
  const layout = useSharedValue({ height: height ?? 0, offset: NO_OFFSET });
  return height === undefined ? undefined : layout;
}
