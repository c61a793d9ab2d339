type LatitudeLongitude = [latitude: number, longitude: number];

const PRECISION = 1e5;

/** The points of an encoded polyline, or else the default ones. Maps want each the other way round. */
export function getCoordinatesFromEncodedGeometry({
  encodedGeometry,
  defaultCoordinates,
}: {
  encodedGeometry?: string | null;
  defaultCoordinates?: LatitudeLongitude[] | null;
}): LatitudeLongitude[] | null {
  return encodedGeometry ? decode(encodedGeometry) : (defaultCoordinates ?? null);
}

/** Groups of five bits, the lowest first, with a sixth on all but a number's last; numbers are differences. */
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
