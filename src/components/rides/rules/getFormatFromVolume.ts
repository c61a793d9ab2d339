import { FORMATS, type Format } from '@/api/enumerations/objects';
import { FORMATS_VOLUMES } from '@/queries/ridesSearch/volumes';

/** The smallest format that holds so many cubic metres. */
export function getFormatFromVolume(volume: number): Format | null {
  return (
    FORMATS.find(
      (format) => volume >= FORMATS_VOLUMES[format].min && volume <= FORMATS_VOLUMES[format].max,
    ) ?? null
  );
}
