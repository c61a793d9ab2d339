/** The names of the streets, the same in every town. */
export const STREETS = [
  'Rue de la République',
  'Avenue Victor Hugo',
  'Rue du Moulin',
  'Place de la Gare',
  'Quai des Tanneurs',
] as const;
