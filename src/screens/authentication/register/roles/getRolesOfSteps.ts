import type { RegisterStepsValues } from '../registerSteps';
import { getRoleAndCustomerRole } from './getRoleAndCustomerRole';

/** The roles that the saved answers lead to. */
export function getRolesOfSteps({ senderOrRider, customerOrPro }: RegisterStepsValues) {
  return getRoleAndCustomerRole({ senderOrRider: senderOrRider?.kind, customerOrPro: customerOrPro?.kind });
}
