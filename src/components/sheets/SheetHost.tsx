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
import { type HostSize, type Stack, StackContext, type StackedLayer, useStack } from './sheetContexts';

/** All open layers, such as sheets and menus, the lowest first. Only the layers themselves read this context. */
const LayersContext = createContext<StackedLayer[]>([]);

/** Whether a layer covers the screens, so that they cannot be used. The screens read this context. */
const CoverContext = createContext(false);

/** Renders its children, and over them their sheets, menus and other layers. */
export function SheetHost({ children }: { children: ReactNode }) {
  const screenKey = use(NavigationRouteContext)?.key;
  const [layers, setLayers] = useState<StackedLayer[]>([]);
  const [elements, setElements] = useState<ReadonlyMap<string, ReactElement>>(new Map());
  const latestLayers = useRef(layers);
  const size = useRef<HostSize>(undefined);

  // Create the stack of layers only once: a new object would render every screen again.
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
      getSize: () => size.current,
    };
  });

  const isCovered = layers.some(({ covers }) => covers);
  return (
    <StackContext value={stack}>
      <Layer
        isCovered={isCovered}
        keepsPlace
        style={styles.fill}
        onLayout={({ nativeEvent }) => {
          size.current = nativeEvent.layout;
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

/** The providers that gestures, sheets and other layers need. */
export function OverlayHosts({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SheetHost>{children}</SheetHost>
    </GestureHandlerRootView>
  );
}

/** Renders its child over the screens. */
export function Overlay({ children }: { children: ReactElement }) {
  const name = useId();
  const { show } = useStack();
  useLayoutEffect(() => show(name, children));
  useLayoutEffect(() => () => show(name, null), [name, show]);
  return null;
}

/** Whether a sheet or another layer covers the caller's screen. */
export function useIsCovered(): boolean {
  return use(CoverContext);
}

/**
 * Registers the caller as the top layer. Returns whether a later layer covers the caller (`isCovered`), and whether
 * such a layer is there to stay (`isReplaced`).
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
