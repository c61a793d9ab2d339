/** Every town has these. */
export const STREETS = [
  'Rue de la République',
  'Avenue Victor Hugo',
  'Rue du Moulin',
  'Place de la Gare',
  'Quai des Tanneurs',
] as const;
