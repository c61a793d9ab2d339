import { cardRegistration as kit } from 'mangopay-cardregistration-js-kit';
import { endInTime } from '../endInTime';
import { registerCardWithSandbox } from './sandbox';
import { CardRefusedError, type RegisterCard } from './types';

export const registerCard: RegisterCard = (provider, ...registration) => {
  // An address with http is that of the sandbox, which takes cards without the provider's kit.
  const register = provider.baseUrl.startsWith('http://') ? registerCardWithSandbox : registerCardWithKit;
  return endInTime(() => register(provider, ...registration));
};

const registerCardWithKit: RegisterCard = (provider, permit, card) => {
  kit.baseURL = provider.baseUrl;
  kit.clientId = provider.clientId;
  kit.init({
    Id: permit.Id,
    cardRegistrationURL: permit.CardRegistrationURL,
    preregistrationData: permit.PreregistrationData,
    accessKey: permit.AccessKey,
  });
  const { cardVerificationNumber: cardCvx, ...others } = card;

  return new Promise((resolve, reject) => {
    // Pass on only the message: the kit's results also contain the card number.
    const refuse = ({ ResultMessage }: { ResultMessage?: string }) =>
      reject(new CardRefusedError(String(ResultMessage)));
    kit.registerCard(
      { ...others, cardCvx },
      ({ Id, RegistrationData, ResultMessage }) =>
        Id && RegistrationData && ResultMessage === 'Success'
          ? resolve({ Id, RegistrationData })
          : refuse({ ResultMessage }),
      refuse,
    );
  });
};
