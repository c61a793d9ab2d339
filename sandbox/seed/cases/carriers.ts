import type { Person } from '../people';

const identified = { identity_validated: true, kyc_validated: true };

/** Private carriers who have made the offers in the cases. */
export const CARRIERS: Person[] = [
  { id: 32, firstname: 'Mehdi', lastname: 'Saïdi', gender: 'M', ...identified },
  { id: 33, firstname: 'Chloé', lastname: 'Vasseur', gender: 'F', ...identified },
  { id: 34, firstname: 'Rémi', lastname: 'Delorme', gender: 'M' },
  { id: 35, firstname: 'Fatou', lastname: 'Diallo', gender: 'F', ...identified },
  { id: 36, firstname: 'Antoine', lastname: 'Mercier', gender: 'M', ...identified },
  { id: 37, firstname: 'Laura', lastname: 'Costa', gender: 'F' },
  { id: 38, firstname: 'Jérôme', lastname: 'Pasquier', gender: 'M', ...identified },
  { id: 39, firstname: 'Samira', lastname: 'Khelifi', gender: 'F' },
  { id: 40, firstname: 'Benoît', lastname: 'Lambert', gender: 'M', ...identified },
  { id: 41, firstname: 'Anaïs', lastname: 'Roche', gender: 'F' },
  { id: 42, firstname: 'Maxime', lastname: 'Huet', gender: 'M' },
  { id: 43, firstname: 'Clément', lastname: 'Ferry', gender: 'M', ...identified },
].map((person) => ({ ...person, customer_role: 'rider' }) as Person);
