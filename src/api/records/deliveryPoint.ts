import { z } from 'zod';

/** A saved address. */
export const deliveryPointSchema = z.object({
  id: z.int(),
  title: z.string().nullable(),
  geo_point: z.object({
    street_number: z.string().nullable(),
    street_name: z.string().nullable(),
    postal_code: z.string().nullable(),
    city: z.string().nullable(),
    department: z.string().nullable(),
    region: z.string().nullable(),
    country_name: z.string().nullable(),
    country_alpha2: z.string().nullable(),
    lat: z.number(),
    lng: z.number(),
  }),
  extra_information: z.string().nullable(),
  phone: z.string().nullable(),
  email: z.string().nullable(),
});

export type DeliveryPoint = z.infer<typeof deliveryPointSchema>;
