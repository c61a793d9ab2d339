/** A card as the payment provider takes it. Never store or log it. */
export interface CardData {
  /** Only digits. */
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
  /** A token that stands for the card in later requests. */
  RegistrationData: string;
}

export class CardRefusedError extends Error {
  constructor(readonly code: string) {
    super('The payment provider has refused the card.');
  }
}

export interface CardProvider {
  baseUrl: string;
  clientId: string;
}

/** Sends a card to the payment provider only, not to the marketplace. Rejects with a `CardRefusedError` if refused. */
export type RegisterCard = (
  provider: CardProvider,
  permit: CardRegistrationPermit,
  card: CardData,
) => Promise<RegisteredCard>;
