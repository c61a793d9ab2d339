export interface RadioItem {
  label: string;
  disabled?: boolean;
}

/** The choices of a group by their keys; whole numbers come first, in rising order. */
export type RadioItems = Readonly<Record<string, RadioItem>>;

/** The entries in their order, cut into rows; the last row holds what is left. */
export function getRadioRows(items: RadioItems, nbPerRow: number): [key: string, item: RadioItem][][] {
  const entries = Object.entries(items);
  const rowCount = Math.ceil(entries.length / nbPerRow);
  return Array.from({ length: rowCount }, (_, row) => entries.slice(row * nbPerRow, (row + 1) * nbPerRow));
}
