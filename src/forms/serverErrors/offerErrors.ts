import { getApiErrorsKeysToStepKeysTransformer } from './getApiErrorsKeysToStepKeysTransformer';

export const NEW_OFFER_TRANSFORMS = {
  apiErrors: {
    transformOfferApiErrorsToFormKeys: getApiErrorsKeysToStepKeysTransformer({
      pickup_slot: 'pickupSlot',
      deposit_slot: 'depositSlot',
    }),
  },
};

/** The server reports errors of the price under the key "offer". */
export const PROPOSAL_TRANSFORMS = {
  apiErrors: {
    transformProposalApiErrorsToFormKeys: getApiErrorsKeysToStepKeysTransformer({ offer: 'price' }),
  },
};
