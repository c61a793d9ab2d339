import type { OfferProposal } from '@/api/records/offerProposal';
import { useFormAction } from '@/forms/useFormAction';
import { useSavedForm } from '@/forms/useSavedForm';
import { useTranslation } from '@/i18n/useTranslation';
import { createOfferProposal } from '@/screens/offers/createOfferProposal';
import { isBelowOfferMinPrice, type OfferPrice, offerPriceSchema } from '@/screens/offers/offerPrice';
import { zodResolver } from '@hookform/resolvers/zod';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';
import { useDeal } from './useDeal';

export interface ProposalValues {
  price: OfferPrice;
}

const PROPOSAL_SCHEMA = z.object({ price: offerPriceSchema });

interface ProposalFormSettings {
  onDone: (proposal: OfferProposal) => unknown;
  /** Runs before the price is sent, and throws if the price must not be sent any more. */
  check?: () => Promise<void>;
}

/** A form that proposes a price: for owners what they pay, fees included, for carriers what they receive. */
export function useProposalForm({ onDone, check }: ProposalFormSettings) {
  const { t } = useTranslation();
  const { ride, offer, offerProposals = [], isOwner } = useDeal();
  const recommendedValue = isOwner ? ride.price : ride.rider_price;
  const form = useSavedForm<ProposalValues, { price: number }>({
    values: { price: recommendedValue },
    resolver: zodResolver(PROPOSAL_SCHEMA),
  });
  const price = useWatch({ control: form.control, name: 'price' });
  const send = useFormAction({
    form,
    action: async ({ price: amount }) => {
      await check?.();
      return createOfferProposal({ rideId: ride.id, offerId: offer.id, amount, isOwner, offerProposals, t });
    },
    onDone: ({ result: proposal }) => onDone(proposal),
  });
  const isTooLow = isBelowOfferMinPrice(price, recommendedValue);
  const fieldProps = {
    controllerName: 'price' as const,
    recommendedValue,
    isInBottomModal: true,
    onSubmitEditing: () => !isTooLow && send.run(),
  };
  return { form, send, price, isTooLow, fieldProps };
}
