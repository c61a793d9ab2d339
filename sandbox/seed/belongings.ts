import { addMonths, endOfMonth, toFrenchDay } from '../clock';
import type { CreditCardRecord, DeliveryPointRecord, DocumentRecord } from '../store/records';
import type { Store } from '../store/store';
import { findTown } from '../tables/towns';

type Document = Pick<DocumentRecord, 'id' | 'user_id' | 'mangopay_type' | 'state'> & Partial<DocumentRecord>;

const DOCUMENTS: Document[] = [
  { id: 10, user_id: 2, mangopay_type: 'IDENTITY_PROOF', state: 'succeeded' },
  { id: 12, user_id: 4, mangopay_type: 'IDENTITY_PROOF', state: 'succeeded' },
  {
    id: 15,
    user_id: 4,
    mangopay_type: 'IDENTITY_PROOF',
    state: 'failed',
    deny_reason: 'DOCUMENT_UNREADABLE',
  },
  { id: 20, user_id: 6, mangopay_type: 'IDENTITY_PROOF', state: 'succeeded' },
  { id: 21, user_id: 6, mangopay_type: 'REGISTRATION_PROOF', state: 'succeeded' },
  { id: 22, user_id: 6, mangopay_type: 'DRIVING_LICENCE', state: 'asked' },
  { id: 23, user_id: 6, mangopay_type: 'PRO_INSURANCE', state: 'expired' },
];

interface Address extends Omit<DeliveryPointRecord, 'id' | 'geo_point' | 'updated_at'> {
  number: string;
  street: string;
  town: string;
}

const ADDRESSES: Address[] = [
  {
    user_id: 1,
    title: 'Sophie Martin',
    phone: '+33 6 00 00 00 01',
    email: 'sophie@velmaro.test',
    extra_information: '2e étage, code 12B4',
    number: '8',
    street: 'Rue de la République',
    town: 'Paris',
  },
  {
    user_id: 1,
    title: 'Jeanne Martin',
    // An invalid number, as old records may contain: the app has to cope with it.
    phone: '0612',
    email: null,
    extra_information: null,
    number: '3',
    street: 'Quai des Tanneurs',
    town: 'Lyon',
  },
  {
    user_id: 13,
    title: 'Emma Caron',
    phone: '+33 6 00 00 00 13',
    email: 'emma@velmaro.test',
    extra_information: null,
    number: '21',
    street: 'Avenue Victor Hugo',
    town: 'Nantes',
  },
];

/** Seeds identity documents, saved addresses and saved cards. */
export function seedBelongings(store: Store): void {
  for (const document of DOCUMENTS) {
    store.documents.add({
      document_type: document.mangopay_type === 'IDENTITY_PROOF' ? 'ci' : null,
      expired_at: null,
      attachments: [],
      deny_reason: null,
      deny_reason_content: null,
      ...document,
    });
  }
  for (const { number, street, town: name, ...point } of ADDRESSES) {
    const { name: city, ...town } = findTown(name);
    store.deliveryPoints.add({
      ...point,
      geo_point: { street_number: number, street_name: street, city, ...town },
      updated_at: store.clock.now().toISOString(),
    });
  }
  seedCards(store);
}

function seedCards(store: Store): void {
  const today = toFrenchDay(store.clock.now());
  const cards: Pick<CreditCardRecord, 'state' | 'hidden_card_number' | 'expiration_date'>[] = [
    {
      state: 'validated',
      hidden_card_number: '497010XXXXXX1111',
      expiration_date: endOfMonth(addMonths(today, 24)),
    },
    {
      state: 'validated',
      hidden_card_number: '497010XXXXXX2222',
      expiration_date: endOfMonth(addMonths(today, -2)),
    },
    {
      state: 'created',
      hidden_card_number: '497010XXXXXX6666',
      expiration_date: endOfMonth(addMonths(today, 12)),
    },
  ];
  for (const card of cards) {
    const { id } = store.creditCards.add({ ...card, user_id: 4, mangopay_card_id: '' });
    store.creditCards.require(id).mangopay_card_id = `card_${id}`;
  }
}
