import { getApiErrorsKeysToStepKeysTransformer } from './getApiErrorsKeysToStepKeysTransformer';

export const NEW_OFFER_TRANSFORMS = {
  apiErrors: {
    transformOfferApiErrorsToFormKeys: getApiErrorsKeysToStepKeysTransformer({
      pickup_slot: 'pickupSlot',
      deposit_slot: 'depositSlot',
    }),
  },
};
