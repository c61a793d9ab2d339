import type { Position, SearchBounds } from '@/queries/ridesSearch/criteria';

/** What the search asks of the view that shows its map. */
export interface MapViewHandle {
  getVisibleBounds(): Promise<SearchBounds>;
}

/** What moves the map. */
export interface MapCameraHandle {
  flyTo(position: Position, duration?: number): void;
  fitBounds(northEast: Position, southWest: Position, padding?: number | number[], duration?: number): void;
}
