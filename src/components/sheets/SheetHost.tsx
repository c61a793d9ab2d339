import { Layer } from '@/platform/layers';
import { Fragment, type ReactElement, type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LayersContext, StackContext, type StackedLayer } from './StackContext';

/** Shows the sheets of everything below it, and whatever else covers the screen. */
export function SheetHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<StackedLayer[]>([]);
  const [elements, setElements] = useState<ReadonlyMap<string, ReactElement>>(new Map());
  const latestLayers = useRef(layers);
  const height = useRef<number>(undefined);

  const stack = useMemo(() => {
    const changeLayers = (next: StackedLayer[]) => {
      latestLayers.current = next;
      setLayers(next);
    };
    return {
      addLayer: (layer: StackedLayer) => {
        changeLayers([...latestLayers.current, layer]);
        return () => changeLayers(latestLayers.current.filter((other) => other !== layer));
      },
      closeTopLayer: () => latestLayers.current.at(-1)?.close(),
      closeAllLayers: () => latestLayers.current.forEach(({ close }) => close()),
      show: (name: string, element: ReactElement | null) =>
        setElements((current) => {
          if (!element && !current.has(name)) return current;
          const next = new Map(current);
          if (element) next.set(name, element);
          else next.delete(name);
          return next;
        }),
      getHeight: () => height.current,
    };
  }, []);

  return (
    <StackContext value={stack}>
      <Layer
        isCovered={layers.some(({ covers }) => covers)}
        style={styles.fill}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
      >
        {children}
      </Layer>
      <LayersContext value={layers}>
        {[...elements].map(([name, element]) => (
          <Fragment key={name}>{element}</Fragment>
        ))}
      </LayersContext>
    </StackContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
