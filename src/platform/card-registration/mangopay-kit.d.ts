declare module 'mangopay-cardregistration-js-kit' {
  interface CardRegistrationResult {
    Id?: string;
    RegistrationData?: string;
    ResultMessage?: string;
  }

  export const cardRegistration: {
    baseURL: string;
    clientId: string;
    init(registration: {
      Id: string;
      cardRegistrationURL: string;
      preregistrationData: string;
      accessKey: string;
    }): void;
    registerCard(
      card: { cardNumber: string; cardExpirationDate: string; cardCvx: string; cardType: string },
      onRegistered: (registration: CardRegistrationResult) => void,
      onRefused: (refusal: CardRegistrationResult) => void,
    ): void;
  };
}
