/** The value of a phone field in its form. Requests send `value`. */
export interface PhoneFieldValue {
  /** A key of `COUNTRIES_DATA`. */
  countryCode: string;
  /** The digits of the national format. */
  localNumber: string;
  /** The number in international format; empty while it cannot be parsed. */
  value: string;
}

export const DEFAULT_PHONE_FIELD_VALUE: Readonly<PhoneFieldValue> = Object.freeze({
  countryCode: 'fr',
  localNumber: '',
  value: '',
});
