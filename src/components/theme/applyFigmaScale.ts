/** From a size in the mock-ups to points. The mock-ups are drawn at the app's own scale. */
export function applyFigmaScale(size: number): number {
  return size;
}
