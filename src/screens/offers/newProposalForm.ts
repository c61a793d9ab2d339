import type { OfferSlot } from '@/api/records/offerSlot';
import type { Ride } from '@/api/records/ride';
import { across, textSchema } from '@/forms/schemas/rules';
import type { Translate } from '@/i18n/types';
import { z } from 'zod';
import { offerPriceSchema } from './offerPrice';
import { getSlotKey, isDepositAfterPickUp } from './slots';

type RideWithSlots = Pick<Ride, 'is_automatic' | 'seller_availabilities' | 'buyer_availabilities'>;

export function getRideNewProposalFormSchema({ t, ride }: { t: Translate; ride: RideWithSlots }) {
  const getSlotSchema = (availabilities: OfferSlot[] | null | undefined) =>
    z.preprocess(
      // Refuse a slot that the owner has withdrawn since it was chosen: its field shows as empty.
      (key: string | undefined) => availabilities?.map(getSlotKey).find((offered) => offered === key),
      ride.is_automatic ? z.string() : z.string().optional(),
    );
  return z
    .object({
      message: textSchema,
      price: offerPriceSchema,
      pickupSlot: getSlotSchema(ride.seller_availabilities),
      depositSlot: getSlotSchema(ride.buyer_availabilities),
    })
    .refine(
      ({ pickupSlot, depositSlot }) =>
        !pickupSlot || !depositSlot || isDepositAfterPickUp(depositSlot, pickupSlot),
      across('depositSlot', t('mustBeAfterPickUp', { ns: 'form' })),
    );
}

type FormSchema = ReturnType<typeof getRideNewProposalFormSchema>;
export type NewProposalFormValues = z.input<FormSchema>;
export type NewProposal = z.output<FormSchema>;

/** Returns the initial values of the form. Fields that it does not show are sent with these values. */
export function getRideNewProposalFormDefaultData({
  t,
  ride,
  firstName,
}: {
  t: Translate<'rides'>;
  ride: Pick<Ride, 'rider_price' | 'owner'>;
  /** First name of the carrier. */
  firstName: string;
}): NewProposalFormValues {
  const names = { ownerFirstName: ride.owner?.firstname ?? '', currentUserFirstName: firstName };
  return {
    message: t('rideNewProposal.form.fields.message.defaultValue', names),
    price: ride.rider_price,
    pickupSlot: undefined,
    depositSlot: undefined,
  };
}
