import type { User } from '@/api/records/user';
import { getCountryNameFromCode } from '@/forms/countriesData';
import { getBirthDateText, getBirthDateValue } from '@/forms/dates/birthDate';
import type { BookRideStepsValues } from './bookRideSteps';

const COUNTRY = 'fr';

/** Prefills the insured person with the user's own data. */
export function getInitialBookRideStepsValues(user: User | null): BookRideStepsValues {
  const { firstname, lastname, birthdate, address1, address2, postal_code, city } = user ?? {};
  const useCustomLocation = Boolean(address1 || postal_code || city);

  return {
    summary: {
      insuredContactInfos: {
        firstName: firstname ?? '',
        lastName: lastname ?? '',
        birthDate: getBirthDateValue(getBirthDateText(birthdate)),
        useCustomLocation,
        ...(useCustomLocation && {
          formattedLocation: {
            address: [address1, address2].filter(Boolean).join(' '),
            postalCode: postal_code,
            city,
            countryAlpha2: COUNTRY,
            countryName: getCountryNameFromCode(COUNTRY),
          },
        }),
      },
    },
  };
}
