/** What a phone field holds. Requests carry `value`. */
export interface PhoneFieldValue {
  /** Of the table of countries, in lower case. */
  countryCode: string;
  /** The digits as they are dialled inside the country. */
  localNumber: string;
  /** In international format; empty as long as there is no number. */
  value: string;
}

export const DEFAULT_PHONE_FIELD_VALUE: Readonly<PhoneFieldValue> = Object.freeze({
  countryCode: 'fr',
  localNumber: '',
  value: '',
});
