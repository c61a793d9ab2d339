import { use, useEffect, useId } from 'react';
import { StackContext } from './StackContext';

/** Lays the caller over the screens and what lies there already; answers whether something covers the caller. */
export function useStackedLayer({ covers }: { covers: boolean }): boolean {
  const id = useId();
  const { layers, addLayer } = use(StackContext);
  useEffect(() => addLayer({ id, covers }), [addLayer, id, covers]);

  const position = layers.findIndex((layer) => layer.id === id);
  return position !== -1 && layers.slice(position + 1).some((layer) => layer.covers);
}
