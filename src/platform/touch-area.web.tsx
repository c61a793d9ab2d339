import { View } from 'react-native';
import type { WithTouchArea } from './touch-area';

/** A press on a child counts for its parent, also outside the parent's bounds. */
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
