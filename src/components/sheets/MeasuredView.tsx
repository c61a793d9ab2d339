import { getHeight } from '@/platform/height';
import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface MeasuredViewProps extends ViewProps {
  /** What the sheet takes the view for. */
  measures: 'contentHeight' | 'handleHeight';
}

/** Tells its sheet how high it is before the first picture. The sheet would otherwise rise some pictures later. */
export function MeasuredView({ measures, ...props }: MeasuredViewProps) {
  const view = useRef<View>(null);
  const { animatedLayoutState } = useBottomSheetInternal();

  useLayoutEffect(() => {
    const height = getHeight(view.current as View);
    animatedLayoutState.modify((state) => {
      'worklet';
      state[measures] = height;
      return state;
    });
  }, [animatedLayoutState, measures]);

  return <View ref={view} {...props} />;
}
