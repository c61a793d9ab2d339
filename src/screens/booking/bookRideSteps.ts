import type { InsuranceStepValues } from './insurance/insuranceStepData';
import type { PaymentStepValues } from './payment/paymentStepData';
import type { BookRouteStepValues } from './route/bookRouteStepData';
import type { SummaryStepValues } from './summary/summaryStepData';

/** In the order of the wizard. */
export const BookRideSteps = {
  Insurance: 'insurance',
  Route: 'route',
  Summary: 'summary',
  Payment: 'payment',
} as const;

/** What the steps have saved so far. */
export type BookRideStepsValues = Partial<{
  insurance: InsuranceStepValues;
  route: BookRouteStepValues;
  summary: Partial<SummaryStepValues>;
  payment: PaymentStepValues;
}>;
