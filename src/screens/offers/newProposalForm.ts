import type { Ride } from '@/api/records/ride';
import { across, textSchema } from '@/forms/schemas/rules';
import type { Translate } from '@/i18n/types';
import { z } from 'zod';
import { offerPriceSchema } from './offerPrice';
import { isDepositAfterPickUp } from './slots';

/** A slot is the key of a choice, see `readSlot`. Only prepaid rides have some. */
export function getRideNewProposalFormSchema({ t, isPrePaid }: { t: Translate; isPrePaid: boolean }) {
  const slotSchema = isPrePaid ? z.string().min(1) : z.string().optional();
  return z
    .object({
      message: textSchema,
      price: offerPriceSchema,
      pickupSlot: slotSchema,
      depositSlot: slotSchema,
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

/** What the form does not show is sent as it is here. */
export function getRideNewProposalFormDefaultData({
  t,
  ride,
  firstName,
}: {
  t: Translate<'rides'>;
  ride: Pick<Ride, 'rider_price' | 'owner'>;
  /** The carrier's. */
  firstName: string;
}): NewProposalFormValues {
  const names = { ownerFirstName: ride.owner.firstname, currentUserFirstName: firstName };
  return {
    message: t('rideNewProposal.form.fields.message.defaultValue', names),
    price: ride.rider_price,
    pickupSlot: undefined,
    depositSlot: undefined,
  };
}
