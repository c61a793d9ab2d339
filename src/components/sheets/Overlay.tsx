import { type ReactElement, use, useId, useLayoutEffect } from 'react';
import { StackContext } from './StackContext';

/** Draws its child over the screens. */
export function Overlay({ children }: { children: ReactElement }) {
  const name = useId();
  const { show } = use(StackContext);
  useLayoutEffect(() => show(name, children));
  useLayoutEffect(() => () => show(name, null), [name, show]);
  return null;
}
