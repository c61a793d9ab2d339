type LatitudeLongitude = [latitude: number, longitude: number];

const PRECISION = 1e5;

/**
 * Decodes a polyline, or returns the default points if there is none. Maps need each point the other way round,
 * longitude first.
 */
export function getCoordinatesFromEncodedGeometry({
  encodedGeometry,
  defaultCoordinates,
}: {
  encodedGeometry?: string | null;
  defaultCoordinates?: LatitudeLongitude[] | null;
}): LatitudeLongitude[] | null {
  return encodedGeometry ? decode(encodedGeometry) : (defaultCoordinates ?? null);
}

/**
 * Each character holds five bits of a number, the lowest first, and a sixth bit that says whether the number goes on.
 * The numbers are differences from the point before.
 */
function decode(text: string): LatitudeLongitude[] {
  const numbers: number[] = [];
  let [value, shift] = [0, 0];
  for (const character of text) {
    const bits = character.charCodeAt(0) - 63;
    value |= (bits & 0x1f) << shift;
    shift += 5;
    if (bits >= 0x20) continue;
    numbers.push(value & 1 ? ~(value >> 1) : value >> 1);
    [value, shift] = [0, 0];
  }

  let [latitude, longitude] = [0, 0];
  return Array.from({ length: Math.floor(numbers.length / 2) }, (_, index) => {
    latitude += numbers[2 * index] ?? 0;
    longitude += numbers[2 * index + 1] ?? 0;
    return [latitude / PRECISION, longitude / PRECISION];
  });
}
