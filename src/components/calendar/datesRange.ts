/** Days as "yyyy-MM-dd", both empty once cleared; null when nothing was ever chosen. */
export type DatesRange = { start: string; end: string } | null;
