import { Layer } from '@/platform/layers';
import { Fragment, type ReactElement, type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { StackContext, type StackedLayer } from './StackContext';

/** Shows the sheets of everything below it, and whatever else covers the screen. */
export function SheetHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<StackedLayer[]>([]);
  const [elements, setElements] = useState<ReadonlyMap<string, ReactElement>>(new Map());

  // These two are called in effects.
  const addLayer = useCallback((layer: StackedLayer) => {
    setLayers((earlier) => [...earlier, layer]);
    return () => setLayers((current) => current.filter((other) => other !== layer));
  }, []);
  const show = useCallback((name: string, element: ReactElement | null) => {
    setElements((current) => {
      if (!element && !current.has(name)) return current;
      const next = new Map(current);
      if (element) next.set(name, element);
      else next.delete(name);
      return next;
    });
  }, []);

  const height = useRef<number>(undefined);
  const getHeight = useCallback(() => height.current, []);

  return (
    <StackContext value={{ layers, addLayer, show, getHeight }}>
      <Layer
        isCovered={layers.some(({ covers }) => covers)}
        style={styles.fill}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
      >
        {children}
      </Layer>
      {[...elements].map(([name, element]) => (
        <Fragment key={name}>{element}</Fragment>
      ))}
    </StackContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
