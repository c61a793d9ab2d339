export const FORMATS = ['s', 'm', 'l', 'xl', 'xxl', 'xxxl'] as const;
export type Format = (typeof FORMATS)[number];

export const WEIGHTS = [
  'less_than_5_kg',
  'between_5_and_30_kg',
  'between_30_and_100_kg',
  'more_than_100_kg',
] as const;
export type Weight = (typeof WEIGHTS)[number];
