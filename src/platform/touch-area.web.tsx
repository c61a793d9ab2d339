import { View } from 'react-native';
import type { WithTouchArea } from './touch-area';

/** What is pressed inside an element counts for it, also where the inner one is larger. */
export const withTouchArea: WithTouchArea = (children, hitSlop) => {
  if (!hitSlop) return children;
  const margins =
    typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop;
  const { top = 0, right = 0, bottom = 0, left = 0 } = margins;
  const area = (
    <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />
  );

  if (typeof children === 'function') {
    return (state) => (
      <>
        {area}
        {children(state)}
      </>
    );
  }
  return (
    <>
      {area}
      {children}
    </>
  );
};
