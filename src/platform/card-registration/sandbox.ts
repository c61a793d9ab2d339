import { CardRefusedError, type RegisterCard } from './types';

/** In development, the sandbox stands in for the payment provider and takes the whole card in one request. */
export const registerCardWithSandbox: RegisterCard = async (_provider, permit, card) => {
  const response = await fetch(permit.CardRegistrationURL, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      accessKey: permit.AccessKey,
      preregistrationData: permit.PreregistrationData,
      ...card,
    }),
  });
  const { Id, RegistrationData, ResultMessage } = await response.json();
  if (!response.ok || ResultMessage !== 'Success') throw new CardRefusedError(String(ResultMessage));
  return { Id, RegistrationData };
};
