import mapData from '@assets/map/map.json';
import type {
  ExpressionSpecification,
  LayerSpecification,
  StyleSpecification,
  SymbolLayerSpecification,
} from 'maplibre-gl';
import { LIGHT_COLORS as COLORS } from '../theme/colors';
import { FontFamily } from '../theme/fonts';

const SOURCE = 'map';

/** A width or size that grows with the zoom level, through the given values. */
function grow(...stops: [zoom: number, size: number][]): ExpressionSpecification {
  return [
    'interpolate',
    ['exponential', 1.5],
    ['zoom'],
    ...stops.flat(),
  ] as unknown as ExpressionSpecification;
}

type DrawnLayer = Exclude<LayerSpecification, { type: 'background' }>;

/** A layer for all map data of the given kinds. By default, the layer's id is the kind, such as "road". */
function layer<Type extends DrawnLayer['type']>(
  type: Type,
  id: string,
  look: Pick<Extract<DrawnLayer, { type: Type }>, 'layout' | 'paint'> & {
    minzoom?: number;
    maxzoom?: number;
  },
  kinds = [id],
): LayerSpecification {
  const filter = ['in', ['get', 'kind'], ['literal', kinds]];
  return { id, type, source: SOURCE, filter, ...look } as LayerSpecification;
}

const ROUND = { 'line-cap': 'round', 'line-join': 'round' } as const;

const TOWN_NAME = {
  'text-field': ['get', 'name'],
  'text-font': [FontFamily.Medium],
  'symbol-sort-key': ['get', 'rank'],
  'text-padding': 4,
  'text-variable-anchor': ['left', 'right', 'top', 'bottom'],
  'text-radial-offset': 0.5,
  'text-justify': 'auto',
} satisfies SymbolLayerSpecification['layout'];

const HALO = { 'text-halo-color': COLORS.mapLand, 'text-halo-width': 1.5 } as const;

const SMALL_PLACE = {
  'circle-color': COLORS.mapLand,
  'circle-radius': grow([5, 1], [8, 2.5]),
  'circle-stroke-color': COLORS.mapName,
  'circle-stroke-width': 1,
};

/** The map style without a hosted one. Land, waters, roads and towns come from data in the app. */
export const OWN_MAP_STYLE: StyleSpecification = {
  version: 8,
  sources: { [SOURCE]: { type: 'geojson', data: mapData as GeoJSON.FeatureCollection, tolerance: 0.2 } },
  layers: [
    { id: 'water', type: 'background', paint: { 'background-color': COLORS.mapWater } },
    layer('fill', 'abroad', { paint: { 'fill-color': COLORS.mapLandAbroad } }),
    layer('fill', 'france', { paint: { 'fill-color': COLORS.mapLand } }),
    layer('fill', 'wood', { paint: { 'fill-color': COLORS.mapWood } }),
    layer('fill', 'built', {
      minzoom: 7,
      paint: { 'fill-color': COLORS.mapTown, 'fill-opacity': grow([7, 0], [8.5, 0.6]) },
    }),
    layer('fill', 'lake', { paint: { 'fill-color': COLORS.mapWater } }),
    layer('line', 'river', {
      layout: ROUND,
      paint: { 'line-color': COLORS.mapWater, 'line-width': grow([4, 0.6], [7, 1.6], [11, 5], [15, 24]) },
    }),
    layer('line', 'border', {
      layout: ROUND,
      paint: {
        'line-color': COLORS.mapBorder,
        'line-width': grow([3, 0.6], [9, 2]),
        'line-dasharray': [3, 2],
      },
    }),
    layer('line', 'ferry', {
      paint: {
        'line-color': COLORS.mapWaterName,
        'line-width': 1,
        'line-dasharray': [4, 4],
        'line-opacity': 0.5,
      },
    }),
    layer('line', 'lane', {
      minzoom: 10,
      paint: { 'line-color': COLORS.mapStreet, 'line-width': grow([10, 0.5], [13, 4], [16, 14]) },
    }),
    layer('line', 'street', {
      minzoom: 10,
      layout: ROUND,
      paint: { 'line-color': COLORS.mapStreet, 'line-width': grow([10, 1], [13, 6], [16, 20]) },
    }),
    layer(
      'line',
      'road-edge',
      {
        layout: ROUND,
        paint: {
          'line-color': COLORS.mapRoadEdge,
          'line-width': grow([4, 0.7], [7, 2.6], [11, 7], [15, 26]),
        },
      },
      ['road'],
    ),
    layer('line', 'road', {
      minzoom: 6,
      layout: ROUND,
      paint: { 'line-color': COLORS.mapRoad, 'line-width': grow([6, 0.6], [7, 1.2], [11, 4.6], [15, 21]) },
    }),
    layer(
      'symbol',
      'street-name',
      {
        minzoom: 13,
        layout: {
          'symbol-placement': 'line',
          'text-field': ['get', 'name'],
          'text-font': [FontFamily.Regular],
          'text-size': 12,
        },
        paint: { 'text-color': COLORS.mapName, ...HALO },
      },
      ['street'],
    ),
    layer(
      'symbol',
      'road-number',
      {
        minzoom: 7.5,
        layout: {
          'symbol-placement': 'line',
          'symbol-spacing': 320,
          'text-field': ['get', 'name'],
          'text-font': [FontFamily.Medium],
          'text-size': 10,
          'text-rotation-alignment': 'viewport',
        },
        paint: {
          'text-color': COLORS.mapRoadNumber,
          'text-halo-color': COLORS.mapRoad,
          'text-halo-width': 3,
        },
      },
      ['road'],
    ),
    layer(
      'symbol',
      'river-name',
      {
        minzoom: 8,
        layout: {
          'symbol-placement': 'line',
          'symbol-spacing': 400,
          'text-field': ['get', 'name'],
          'text-font': [FontFamily.Regular],
          'text-size': 11,
          'text-offset': [0, 0.9],
        },
        paint: { 'text-color': COLORS.mapWaterName, ...HALO },
      },
      ['river'],
    ),
    layer('symbol', 'sea', {
      layout: {
        'text-field': ['get', 'name'],
        'text-font': [FontFamily.Regular],
        'text-size': grow([3, 9], [7, 15]),
        'text-letter-spacing': 0.15,
        'text-max-width': 7,
      },
      paint: { 'text-color': COLORS.mapWaterName },
    }),
    layer('symbol', 'country', {
      maxzoom: 8,
      layout: {
        'text-field': ['upcase', ['get', 'name']],
        'text-font': [FontFamily.Medium],
        'text-size': grow([3, 9], [7, 14]),
        'text-letter-spacing': 0.2,
      },
      paint: { 'text-color': COLORS.mapCountryName },
    }),
    layer(
      'circle',
      'place',
      {
        minzoom: 3.5,
        maxzoom: 10,
        paint: {
          'circle-color': COLORS.mapLand,
          'circle-radius': grow([4, 1.5], [8, 3]),
          'circle-stroke-color': COLORS.mapTownName,
          'circle-stroke-width': grow([4, 1], [8, 1.5]),
        },
      },
      ['city'],
    ),
    layer('circle', 'small-place', { minzoom: 5.5, maxzoom: 10, paint: SMALL_PLACE }, ['town']),
    layer('circle', 'smallest-place', { minzoom: 6.5, maxzoom: 10, paint: SMALL_PLACE }, ['stop']),
    layer('symbol', 'stop', {
      minzoom: 6.5,
      layout: { ...TOWN_NAME, 'text-size': grow([7, 10], [12, 15]) },
      paint: { 'text-color': COLORS.mapName, ...HALO },
    }),
    layer('symbol', 'town', {
      minzoom: 5.5,
      layout: { ...TOWN_NAME, 'text-size': grow([5, 10], [12, 18]) },
      paint: { 'text-color': COLORS.mapTownName, ...HALO },
    }),
    layer('symbol', 'city', {
      layout: { ...TOWN_NAME, 'text-size': grow([4, 10], [7, 15], [12, 22]) },
      paint: { 'text-color': COLORS.mapTownName, ...HALO },
    }),
  ],
};
