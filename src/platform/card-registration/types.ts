/** A card as its provider takes it. It is held nowhere and written nowhere. */
export interface CardData {
  /** Digits alone. */
  cardNumber: string;
  /** "MMYY" */
  cardExpirationDate: string;
  cardVerificationNumber: string;
  cardType: 'CB_VISA_MASTERCARD';
}

/** The provider's permission to register one card. */
export interface CardRegistrationPermit {
  Id: string;
  AccessKey: string;
  PreregistrationData: string;
  CardRegistrationURL: string;
}

export interface RegisteredCard {
  Id: string;
  /** Stands for the card from now on. */
  RegistrationData: string;
}

/** The payment provider has looked at the card and does not take it. */
export class CardRefusedError extends Error {
  constructor(readonly code: string) {
    super('The payment provider has refused the card.');
  }
}

export interface CardProvider {
  baseUrl: string;
  clientId: string;
}

/** Hands a card to the payment provider, and to nobody else. Rejects with a `CardRefusedError` when it is refused. */
export type RegisterCard = (
  provider: CardProvider,
  permit: CardRegistrationPermit,
  card: CardData,
) => Promise<RegisteredCard>;
