import type { WizardData } from '@/forms/wizard/types';
import type { BookingRecords } from './BookRideStackContext';
import { BookRideSteps } from './bookRideSteps';
import { InsuranceStep } from './insurance/InsuranceStep';
import {
  getInsuranceStepDefaultValues,
  getInsuranceStepSchema,
  hasInsurance,
} from './insurance/insuranceStepData';
import { PaymentStep } from './payment/PaymentStep';
import { getPaymentStepDefaultValues, getPaymentStepValidationSchema } from './payment/paymentStepData';
import { RouteStep } from './route/BookRouteStep';
import { getRouteStepDefaultValues, getRouteValidationSchema } from './route/bookRouteStepData';
import { SummaryStep } from './summary/SummaryStep';
import { getSummaryStepDefaultValues, getSummaryValidationSchema } from './summary/summaryStepData';

/** The table of steps. It changes with the offer: a coupon can remove the payment step. */
export function getBookRideStepsData({
  offer,
  ride,
  creditCards,
  deliveryInfos,
}: BookingRecords): WizardData {
  return {
    ...(hasInsurance(ride) && {
      [BookRideSteps.Insurance]: {
        component: InsuranceStep,
        getValidationSchema: getInsuranceStepSchema,
        getDefaultValues: () => getInsuranceStepDefaultValues(offer),
      },
    }),
    [BookRideSteps.Route]: {
      component: RouteStep,
      getValidationSchema: getRouteValidationSchema,
      // Return no defaults once the step has saved values: the wizard merges both, which would mix the parts of two
      // addresses.
      getDefaultValues: ({ stepsValues }) =>
        stepsValues.route ? {} : getRouteStepDefaultValues({ offer, deliveryInfos, ride }),
    },
    [BookRideSteps.Summary]: {
      component: SummaryStep,
      getValidationSchema: ({ t }) => getSummaryValidationSchema({ t, ride, offer }),
      getDefaultValues: () => getSummaryStepDefaultValues(offer),
    },
    ...((offer.price_to_pay ?? 0) > 0 && {
      [BookRideSteps.Payment]: {
        component: PaymentStep,
        getValidationSchema: getPaymentStepValidationSchema,
        getDefaultValues: () => getPaymentStepDefaultValues(creditCards),
      },
    }),
  };
}
