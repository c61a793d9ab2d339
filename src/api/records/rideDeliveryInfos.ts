import { z } from 'zod';
import { deliveryPointSchema } from './deliveryPoint';

/** Addresses and contacts of a booked ride. After the delivery, the carrier receives only towns and postal codes. */
export const rideDeliveryInfosSchema = z.object({
  from_address: z.string().nullish(),
  from_street_name: z.string().nullish(),
  from_postal_code: z.string().nullish(),
  from_city: z.string().nullish(),
  from_country: z.string().nullish(),
  from_lat: z.number().nullish(),
  from_lng: z.number().nullish(),
  from_contact_name: z.string().nullish(),
  from_contact_phone: z.string().nullish(),
  from_extra_information: z.string().nullish(),
  /** The id of the saved address that was chosen. Missing if the address was typed. */
  from_delivery_point_id: z.int().nullish(),
  from_delivery_point: deliveryPointSchema.nullish(),
  to_address: z.string().nullish(),
  to_street_name: z.string().nullish(),
  to_postal_code: z.string().nullish(),
  to_city: z.string().nullish(),
  to_country: z.string().nullish(),
  to_lat: z.number().nullish(),
  to_lng: z.number().nullish(),
  to_contact_name: z.string().nullish(),
  to_contact_phone: z.string().nullish(),
  to_extra_information: z.string().nullish(),
  to_delivery_point_id: z.int().nullish(),
  to_delivery_point: deliveryPointSchema.nullish(),
  /** The person covered by a paid insurance. Only the owner receives these members. */
  insurance_firstname: z.string().nullish(),
  insurance_lastname: z.string().nullish(),
  insurance_birthdate: z.string().nullish(),
  insurance_address: z.string().nullish(),
  insurance_postal_code: z.string().nullish(),
  insurance_city: z.string().nullish(),
  insurance_country: z.string().nullish(),
});

export type RideDeliveryInfos = z.infer<typeof rideDeliveryInfosSchema>;

export type RideDeliveryInfosChanges = Omit<
  RideDeliveryInfos,
  'from_country' | 'from_delivery_point' | 'to_country' | 'to_delivery_point'
> & {
  from_country_name?: string;
  /** The ISO code of the country in upper case. */
  from_country_alpha2?: string;
  /** Saves the address for later rides. */
  save_from_address?: boolean;
  to_country_name?: string;
  to_country_alpha2?: string;
  save_to_address?: boolean;
};
