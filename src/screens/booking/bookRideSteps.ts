import type { InsuranceStepValues } from './insurance/insuranceStepData';
import type { PaymentStepValues } from './payment/paymentStepData';
import type { BookRouteStepValues } from './route/bookRouteStepData';
import type { SummaryStepValues } from './summary/summaryStepData';

/** The steps of the wizard, in their order. */
export const BookRideSteps = {
  Insurance: 'insurance',
  Route: 'route',
  Summary: 'summary',
  Payment: 'payment',
} as const;

/** The form values of each step that the user has left. */
export type BookRideStepsValues = Partial<{
  insurance: InsuranceStepValues;
  route: BookRouteStepValues;
  summary: Partial<SummaryStepValues>;
  payment: PaymentStepValues;
}>;
