import { use, useEffect, useEffectEvent, useId } from 'react';
import { type StackedLayer, StackContext } from './StackContext';

/** Lays the caller over the screens and what lies there already; answers whether something covers the caller. */
export function useStackedLayer({ covers, close }: Omit<StackedLayer, 'id'>): boolean {
  const id = useId();
  const { layers, addLayer } = use(StackContext);
  const closeNow = useEffectEvent(close);
  useEffect(() => addLayer({ id, covers, close: () => closeNow() }), [addLayer, id, covers]);

  const position = layers.findIndex((layer) => layer.id === id);
  return position !== -1 && layers.slice(position + 1).some((layer) => layer.covers);
}
