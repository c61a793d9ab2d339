import { cardRegistration as kit } from 'mangopay-cardregistration-js-kit';
import { registerCardWithSandbox } from './sandbox';
import { CardRefusedError, type RegisterCard } from './types';

export const registerCard: RegisterCard = (provider, permit, card) => {
  // The provider itself answers over https only.
  if (provider.baseUrl.startsWith('http://')) return registerCardWithSandbox(provider, permit, card);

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
    // Its records also hold the request, and with it the card: only these few values leave this place.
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
