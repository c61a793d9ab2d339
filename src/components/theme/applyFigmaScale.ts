/** Converts a size in the mock-ups to points. Both have the same scale. */
export function applyFigmaScale(size: number): number {
  return size;
}
