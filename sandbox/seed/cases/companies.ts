import { createPdf } from '../../pdf';
import { addCompany, addUbo } from '../../rules/companies';
import { keepFile } from '../../store/files';
import type { CompanyRecord, DeclarationRecord, DocumentRecord, DocumentType } from '../../store/records';
import type { Person } from '../people';
import type { CaseGroup } from './case';

type Paper = [type: DocumentType, state: DocumentRecord['state'], reason?: string, content?: string];

interface SeededCompany extends Partial<CompanyRecord> {
  owner: Person;
  title: string;
  /** The number of beneficial owners in the company's declaration, and the declaration's state. */
  owners?: [count: number, state: DeclarationRecord['state']];
  papers: Paper[];
}

const UNDECLARED: SeededCompany['owners'] = [0, 'new'];
const OWNERS = ['Alain', 'Brigitte', 'Christophe'];

const COMPANIES: SeededCompany[] = [
  {
    owner: { id: 51, firstname: 'Sandrine', lastname: 'Maillard' },
    title: 'Maillard Déménagements',
    siret: '41234567800018',
    subject_to_vat: true,
    vat_number: 'FR40412345678',
    kyc_validated: true,
    owners: [3, 'validated'],
    papers: [
      ['IDENTITY_PROOF', 'succeeded'],
      ['ARTICLES_OF_ASSOCIATION', 'succeeded'],
      ['REGISTRATION_PROOF', 'succeeded'],
      ['DRIVING_LICENCE', 'succeeded'],
      ['PRO_INSURANCE', 'succeeded'],
    ],
  },
  {
    owner: { id: 52, firstname: 'Pascal', lastname: 'Giraud', gender: 'M' },
    title: 'Giraud Express',
    siret: '42345678900011',
    owners: [1, 'asked'],
    papers: [
      ['IDENTITY_PROOF', 'asked'],
      ['ARTICLES_OF_ASSOCIATION', 'created'],
      ['REGISTRATION_PROOF', 'asked'],
      ['DRIVING_LICENCE', 'created'],
      ['PRO_INSURANCE', 'new'],
    ],
  },
  {
    owner: { id: 53, firstname: 'Delphine', lastname: 'Rey', gender: 'F' },
    title: 'Rey & Filles Transport',
    siret: '43456789000014',
    owners: [2, 'refused'],
    papers: [
      ['IDENTITY_PROOF', 'failed', 'DOCUMENT_DO_NOT_MATCH_USER_DATA'],
      ['ARTICLES_OF_ASSOCIATION', 'failed', 'DOCUMENT_INCOMPLETE'],
      ['REGISTRATION_PROOF', 'failed', 'OUT_OF_DATE'],
      ['DRIVING_LICENCE', 'failed', 'DOCUMENT_NOT_ACCEPTED'],
      ['PRO_INSURANCE', 'failed', 'OTHER', 'Le nom de l’entreprise n’apparaît pas sur l’attestation.'],
    ],
  },
  {
    owner: { id: 54, firstname: 'Stéphane', lastname: 'Colas', gender: 'M', identity_validated: true },
    title: 'Colas Logistique',
    siret: '44567890100017',
    owners: [2, 'incompleted'],
    papers: [
      ['IDENTITY_PROOF', 'succeeded'],
      ['ARTICLES_OF_ASSOCIATION', 'invalidated'],
      ['REGISTRATION_PROOF', 'expired'],
      ['DRIVING_LICENCE', 'expired'],
      ['PRO_INSURANCE', 'invalidated'],
    ],
  },
  {
    owner: { id: 55, firstname: 'Mélanie', lastname: 'Prost', gender: 'F', identity_validated: true },
    title: 'Mélanie Prost',
    legal_status: 'soletrader',
    siret: '45678901200010',
    kyc_validated: true,
    papers: [
      ['IDENTITY_PROOF', 'succeeded'],
      ['REGISTRATION_PROOF', 'succeeded'],
    ],
  },
  {
    owner: { id: 56, firstname: 'Farid', lastname: 'Amrani', gender: 'M', identity_validated: true },
    title: 'Amrani Fret',
    address1: null,
    postal_code: null,
    city: null,
    papers: [['IDENTITY_PROOF', 'succeeded']],
  },
];

/** Private users whose identity document was refused, one for each reason. */
const REFUSED: [person: Person, reason: string, content?: string][] = [
  [{ id: 71, firstname: 'Hadrien', lastname: 'Bonnet', gender: 'M' }, 'DOCUMENT_HAS_EXPIRED'],
  [{ id: 72, firstname: 'Coralie', lastname: 'Dupuis', gender: 'F' }, 'DOCUMENT_DO_NOT_MATCH_USER_DATA'],
  [{ id: 73, firstname: 'Gauthier', lastname: 'Maury', gender: 'M' }, 'DOCUMENT_MISSING'],
  [{ id: 74, firstname: 'Estelle', lastname: 'Vial', gender: 'F' }, 'UNDERAGE_PERSON'],
  [{ id: 75, firstname: 'Loïc', lastname: 'Tanguy', gender: 'M' }, 'DOCUMENT_FALSIFIED'],
  [{ id: 76, firstname: 'Ophélie', lastname: 'Ricard', gender: 'F' }, 'SPECIFIC_CASE'],
  [
    { id: 77, firstname: 'Sylvain', lastname: 'Marty', gender: 'M' },
    'OTHER',
    'Le verso de la carte est masqué par un reflet.',
  ],
];
const ASKED: Person = {
  id: 78,
  firstname: 'Justine',
  lastname: 'Leblanc',
  gender: 'F',
  customer_role: 'rider',
};

export const COMPANY_CASES: CaseGroup = {
  title: 'Entreprises et documents',
  people: [
    // Leave out the first owner, whom `moves.ts` has already seeded.
    ...COMPANIES.slice(1).map(({ owner }): Person => ({ ...owner, role: 'company_owner' })),
    ...REFUSED.map(([person]): Person => ({ ...person, customer_role: 'rider' })),
    ASKED,
  ],
  complete(store) {
    const addPaper = (user_id: number, [mangopay_type, state, reason, content]: Paper) =>
      store.documents.add({
        user_id,
        mangopay_type,
        state,
        document_type: mangopay_type === 'IDENTITY_PROOF' ? 'ci' : null,
        expired_at: null,
        attachments: [],
        deny_reason: reason ?? null,
        deny_reason_content: content ?? null,
      });
    for (const { owner, owners = UNDECLARED, papers, ...fields } of COMPANIES) {
      const [count, state] = owners;
      const address = { address1: '18 Avenue Victor Hugo', postal_code: '67000', city: 'Strasbourg' };
      const company = addCompany(store, store.users.require(owner.id), { ...address, ...fields });
      for (const firstname of OWNERS.slice(0, count)) {
        addUbo(store, company, {
          ...address,
          firstname,
          lastname: owner.lastname,
          country: 'FR',
          birthdate: '1969-11-04',
          birthplace_city: 'Colmar',
          birthplace_country: 'FR',
          nationality: 'FR',
        });
      }
      if (company.declaration) company.declaration.state = state;
      for (const paper of papers) addPaper(owner.id, paper);
    }
    const [first] = COMPANIES;
    const withTerms = store.companies.get(store.users.require(first?.owner.id).company_id);
    if (withTerms) {
      const data = createPdf(['Maillard Déménagements', 'Conditions générales de vente']);
      withTerms.term_of_service_url = keepFile(store, { type: 'application/pdf', data });
    }
    for (const [{ id }, reason, content] of REFUSED)
      addPaper(id, ['IDENTITY_PROOF', 'failed', reason, content]);
    addPaper(ASKED.id, ['IDENTITY_PROOF', 'asked']);
  },
  cases: [
    ['Entreprise : tout est validé, conditions de vente déposées', ['sandrine', 'infos']],
    ['Entreprise : tout est en cours d’examen', ['pascal', 'infos']],
    ['Entreprise : bénéficiaires et documents refusés', ['delphine', 'infos']],
    ['Entreprise : déclaration incomplète, documents expirés ou invalidés', ['stephane', 'infos']],
    ['Entreprise : déclaration à envoyer', ['marc', 'infos']],
    ['Entreprise individuelle', ['melanie', 'infos']],
    ['Entreprise : identité validée, ni adresse ni SIRET', ['farid', 'infos'], ['farid', 'ride/1502']],
    ['Entreprise : rien encore', ['nora', 'infos']],
    ['Boutique', ['agathe', 'infos']],
    ['Identité : en cours d’examen', ['justine', 'personal-informations']],
    ['Identité : validée', ['karim', 'personal-informations']],
    ['Identité : illisible', ['paul', 'personal-informations']],
    ['Identité : document expiré', ['hadrien', 'personal-informations']],
    ['Identité : ne correspond pas au profil', ['coralie', 'personal-informations']],
    ['Identité : document manquant', ['gauthier', 'personal-informations']],
    ['Identité : personne mineure', ['estelle', 'personal-informations']],
    ['Identité : document falsifié', ['loic', 'personal-informations']],
    ['Identité : cas particulier', ['ophelie', 'personal-informations']],
    ['Identité : autre raison, expliquée', ['sylvain', 'personal-informations']],
  ],
};
