import { Layer } from '@/platform/layers';
import { NavigationRouteContext } from '@react-navigation/native';
import {
  createContext,
  Fragment,
  type ReactElement,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { type Stack, StackContext, type StackedLayer, useStack } from './sheetContexts';

/** For what lies over the screens: all of it, the lowest first. */
const LayersContext = createContext<StackedLayer[]>([]);

/** For the screens: whether something lies over them that comes first. */
const CoverContext = createContext(false);

/** Shows the sheets of everything below it, and whatever else covers the screen. */
export function SheetHost({ children }: { children: ReactNode }) {
  const screenKey = use(NavigationRouteContext)?.key;
  const [layers, setLayers] = useState<StackedLayer[]>([]);
  const [elements, setElements] = useState<ReadonlyMap<string, ReactElement>>(new Map());
  const latestLayers = useRef(layers);
  const height = useRef<number>(undefined);

  // Never another one: all screens would look for what has changed.
  const [stack] = useState((): Stack => {
    const changeLayers = (next: StackedLayer[]) => {
      latestLayers.current = next;
      setLayers(next);
    };
    return {
      screenKey,
      addLayer: (layer) => {
        changeLayers([...latestLayers.current, layer]);
        return () => changeLayers(latestLayers.current.filter(({ id }) => id !== layer.id));
      },
      noteLeaving: (id) =>
        changeLayers(
          latestLayers.current.map((layer) => (layer.id === id ? { ...layer, isLeaving: true } : layer)),
        ),
      closeTopLayer: () => latestLayers.current.at(-1)?.close(),
      noteLayers: () => {
        const layers = latestLayers.current;
        return () => layers.forEach(({ close }) => close());
      },
      show: (name, element) =>
        setElements((current) => {
          if (!element && !current.has(name)) return current;
          const next = new Map(current);
          if (element) next.set(name, element);
          else next.delete(name);
          return next;
        }),
      getHeight: () => height.current,
    };
  });

  const isCovered = layers.some(({ covers }) => covers);
  return (
    <StackContext value={stack}>
      <Layer
        isCovered={isCovered}
        style={styles.fill}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
      >
        <CoverContext value={isCovered}>{children}</CoverContext>
      </Layer>
      <LayersContext value={layers}>
        {[...elements].map(([name, element]) => (
          <Fragment key={name}>{element}</Fragment>
        ))}
      </LayersContext>
    </StackContext>
  );
}

/** What gestures, sheets and other things over the screens need, for everything below it. */
export function OverlayHosts({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SheetHost>{children}</SheetHost>
    </GestureHandlerRootView>
  );
}

/** Draws its child over the screens. */
export function Overlay({ children }: { children: ReactElement }) {
  const name = useId();
  const { show } = useStack();
  useLayoutEffect(() => show(name, children));
  useLayoutEffect(() => () => show(name, null), [name, show]);
  return null;
}

/** Whether a sheet or the like lies over the screens, among which the caller is. */
export function useIsCovered(): boolean {
  return use(CoverContext);
}

/**
 * Lays the caller over the screens and what lies there already. Answers whether something covers the caller, and
 * whether it is there to stay.
 */
export function useStackedLayer({ covers, isLeaving = false, close }: Omit<StackedLayer, 'id'>) {
  const id = useId();
  const { addLayer, noteLeaving } = useStack();
  const layers = use(LayersContext);
  const closeNow = useEffectEvent(close);
  useEffect(() => addLayer({ id, covers, close: () => closeNow() }), [addLayer, id, covers]);
  useEffect(() => {
    if (isLeaving) noteLeaving(id);
  }, [noteLeaving, id, isLeaving]);

  const position = layers.findIndex((layer) => layer.id === id);
  const covering = layers.slice(position + 1).filter((layer) => position !== -1 && layer.covers);
  return { isCovered: covering.length > 0, isReplaced: covering.some((layer) => !layer.isLeaving) };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
