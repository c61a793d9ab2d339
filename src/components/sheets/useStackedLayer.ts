import { use, useEffect, useEffectEvent, useId } from 'react';
import { LayersContext, StackContext, type StackedLayer } from './StackContext';

/** Lays the caller over the screens and what lies there already; answers whether something covers the caller. */
export function useStackedLayer({ covers, close }: Omit<StackedLayer, 'id'>): boolean {
  const id = useId();
  const { addLayer } = use(StackContext);
  const layers = use(LayersContext);
  const closeNow = useEffectEvent(close);
  useEffect(() => addLayer({ id, covers, close: () => closeNow() }), [addLayer, id, covers]);

  const position = layers.findIndex((layer) => layer.id === id);
  return position !== -1 && layers.slice(position + 1).some((layer) => layer.covers);
}
