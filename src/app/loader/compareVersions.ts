/** Returns −1, 0 or 1 if the first version is lower, equal or higher. Only the first three parts are compared. */
export function compareVersions(first: string, second: string): -1 | 0 | 1 {
  const firstParts = first.split('.');
  const secondParts = second.split('.');

  for (let index = 0; index < 3; index += 1) {
    const firstPart = firstParts[index];
    const secondPart = secondParts[index];
    if (!firstPart && !secondPart) return 0;
    if (!firstPart) return -1;
    if (!secondPart) return 1;
    const difference = compareParts(firstPart, secondPart);
    if (difference !== 0) return difference < 0 ? -1 : 1;
  }
  return 0;
}

function compareParts(first: string, second: string): number {
  const difference = Number(first) - Number(second);
  // Compare as texts only if a part is not a number, which is rare: the collator would delay the start of the app.
  return Number.isNaN(difference)
    ? new Intl.Collator('en', { numeric: true, sensitivity: 'base' }).compare(first, second)
    : difference;
}
