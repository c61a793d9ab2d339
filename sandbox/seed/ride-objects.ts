import type { PhotoRecord, RideObjectRecord } from '../store/records';
import type { Store } from '../store/store';
import type { UsualObject } from '../tables/objects';
import { toSlug } from '../texts';

export function createObject(
  store: Store,
  object: UsualObject,
  { qty = 1, photos = 1 }: { qty?: number; photos?: number },
): RideObjectRecord {
  return {
    ...object,
    id: store.newPartId(),
    qty,
    exact_weight: null,
    photos: createPhotos(store, object.title, photos),
  };
}

/** Links to drawn photos of an object. Their ids make each drawing a little different. */
export function createPhotos(store: Store, title: string, count: number): PhotoRecord[] {
  return Array.from({ length: count }, () => {
    const id = store.newPartId();
    return { id, path: `/images/objects/${toSlug(title)}-${id}.svg` };
  });
}
