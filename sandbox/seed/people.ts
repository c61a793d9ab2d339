import { banUser, createUser } from '../rules/accounts';
import { hashPassword } from '../rules/passwords';
import type { UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { simplify } from '../texts';

export const SEED_PASSWORD = 'Velmaro1!';
const passwordHash = hashPassword(SEED_PASSWORD);
const DAYS_SINCE_JOINING = 200;
const BANNED_ID = 14;

export type Person = Partial<UserRecord> & Pick<UserRecord, 'id' | 'firstname' | 'lastname'>;

const identified = { identity_validated: true, kyc_validated: true };

function withBankAccount(owner: string, number: string): Partial<UserRecord> {
  return {
    bank_account_owner: owner,
    bank_account_number: number,
    address1: '12 Rue du Moulin',
    postal_code: '69001',
    city: 'Lyon',
  };
}

const PEOPLE: Person[] = [
  { id: 1, firstname: 'Sophie', lastname: 'Martin', gender: 'F', customer_role: 'sender' },
  {
    id: 2,
    firstname: 'Karim',
    lastname: 'Benali',
    gender: 'M',
    customer_role: 'rider',
    ...identified,
    ...withBankAccount('Karim Benali', 'FR7630006000011234567890189'),
  },
  { id: 3, firstname: 'Léa', lastname: 'Petit', gender: 'F', customer_role: 'rider', avatar: null },
  {
    id: 4,
    firstname: 'Paul',
    lastname: 'Girard',
    gender: 'M',
    customer_role: 'sender',
    ...identified,
    ...withBankAccount('Paul Girard', 'FR7610107001011234567890129'),
  },
  {
    id: 5,
    firstname: 'Claire',
    lastname: 'Fontaine',
    gender: 'F',
    role: 'shop_owner',
    business_name: 'Atelier Brocante',
  },
  { id: 6, firstname: 'Marc', lastname: 'Morel', gender: 'M', role: 'company_owner', ...identified },
  { id: 7, firstname: 'Nora', lastname: 'Diaz', gender: 'F', role: 'company_owner' },
  { id: 8, firstname: 'Hugo', lastname: 'Leroy', gender: 'M', accepted_cgu_version: '2' },
  {
    id: 9,
    firstname: 'Alice',
    lastname: 'Roux',
    gender: 'F',
    customer_role: 'sender',
    phone_verified: false,
  },
  {
    id: 10,
    firstname: 'Yanis',
    lastname: 'Faure',
    provider: 'google_oauth2',
    sign_up_finished: false,
    phone: null,
    phone_verified: false,
    birthdate: null,
    nationality: null,
    accepted_cgu_version: null,
  },
  { id: 11, firstname: 'Inès', lastname: 'Moreau', gender: 'F', customer_role: 'rider' },
  { id: 12, firstname: 'Tom', lastname: 'Garnier', gender: 'M', customer_role: 'rider' },
  {
    id: 13,
    firstname: 'Emma',
    lastname: 'Caron',
    gender: 'F',
    customer_role: 'sender',
    ...withBankAccount('Emma Caron', 'FR7611315000011234567890138'),
  },
  { id: BANNED_ID, firstname: 'Victor', lastname: 'Blanc', gender: 'M', customer_role: 'rider' },
  {
    id: 15,
    firstname: 'Meubles en ligne',
    lastname: '',
    role: 'developer',
    api_application: { id: 1, name: 'Meubles en ligne' },
    email: 'meubles@velmaro.test',
    password_hash: null,
  },
  { id: 101, firstname: 'Gaston', lastname: 'Roy', gender: 'M', customer_role: 'sender' },
];

/** The owners of the generated rides. Their ids begin at 102. */
const RIDE_OWNERS = [
  'Adèle Marchand',
  'Bastien Colin',
  'Camille Perrin',
  'Denis Robin',
  'Élodie Gauthier',
  'Fabien Masson',
  'Gabrielle Noël',
  'Hélène Picard',
  'Ismaël Renard',
  'Jeanne Dumas',
  'Kévin Brunet',
  'Lucie Meunier',
  'Mathis Lacroix',
  'Noémie Barbier',
  'Olivier Arnaud',
  'Pauline Gérard',
  'Quentin Schmitt',
  'Romane Leclerc',
  'Simon Vidal',
  'Théa Lemoine',
  'Ulysse Rolland',
  'Valentine Joly',
  'William Prévost',
  'Xavier Berger',
  'Yasmine Haddad',
  'Zoé Carpentier',
  'Arthur Besson',
  'Béatrice Millet',
  'Cédric Tessier',
];

/** The accounts of `PEOPLE` with which testers can sign in. */
export function listAccounts(store: Store): { name: string; email: string }[] {
  return store.users
    .filter(
      (user) => user.password_hash !== null && !user.banned_at && PEOPLE.some(({ id }) => id === user.id),
    )
    .map(({ firstname, lastname, email }) => ({ name: `${firstname} ${lastname}`, email }));
}

export function seedPeople(store: Store): void {
  const owners = RIDE_OWNERS.map((name, index): Person => {
    const [firstname = '', lastname = ''] = name.split(' ');
    return { id: 102 + index, firstname, lastname, customer_role: 'sender' };
  });
  for (const person of [...PEOPLE, ...owners]) seedPerson(store, person);
  banUser(store, store.users.require(BANNED_ID));
}

export function seedPerson(store: Store, person: Person): void {
  const name = simplify(person.firstname);
  const joined = new Date(store.clock.now().getTime() - DAYS_SINCE_JOINING * 24 * 3600 * 1000).toISOString();
  const digits = String(person.id).padStart(4, '0');
  const user = createUser(store, {
    email: `${name}@velmaro.test`,
    password_hash: passwordHash,
    birthdate: '1990-05-17',
    nationality: 'FR',
    phone: `+33 6 00 00 ${digits.slice(0, 2)} ${digits.slice(2)}`,
    phone_verified: true,
    sign_up_finished: true,
    accepted_cgu_version: store.settings.current_cgu_version,
    referral_code: name.toUpperCase(),
    avatar: `/images/people/${person.id}.svg`,
    created_at: joined,
    updated_at: joined,
    ...person,
  });
  if (user.bank_account_number) user.bank_account_id = user.id;
}
