import { addCompany, addUbo } from '../rules/companies';
import type { CompanyRecord } from '../store/records';
import type { Store } from '../store/store';

const COMPANIES: (Partial<CompanyRecord> & { title: string; owner_id: number })[] = [
  {
    owner_id: 6,
    title: 'Transports Morel',
    siret: '12345678200010',
    address1: '5 Place de la Gare',
    postal_code: '33000',
    city: 'Bordeaux',
    subject_to_vat: true,
    vat_number: 'FR32123456782',
    kyc_validated: true,
  },
  { owner_id: 7, title: 'Diaz Livraison' },
];

export function seedCompanies(store: Store): void {
  for (const { owner_id, ...fields } of COMPANIES) {
    const company = addCompany(store, store.users.require(owner_id), fields);
    if (owner_id === 6) seedUbos(store, company);
  }
}

function seedUbos(store: Store, company: CompanyRecord): void {
  for (const firstname of ['Marc', 'Julie']) {
    addUbo(store, company, {
      firstname,
      lastname: 'Morel',
      address1: '5 Place de la Gare',
      postal_code: '33000',
      city: 'Bordeaux',
      country: 'FR',
      birthdate: firstname === 'Marc' ? '1978-03-12' : '1981-09-30',
      birthplace_city: 'Bordeaux',
      birthplace_country: 'FR',
      nationality: 'FR',
    });
  }
}
