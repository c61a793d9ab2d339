import type { CustomerRole } from '@/api/enumerations/users';
import type { User } from '@/api/records/user';
import type { RegisterStepsValues } from '../registerSteps';
import { CustomerOrProKinds, type RegisteredRole, SenderOrRiderKinds } from './roleStepsData';

interface RoleAnswers {
  senderOrRider?: SenderOrRiderKinds;
  customerOrPro?: CustomerOrProKinds;
}

interface Roles {
  role: RegisteredRole;
  customerRole?: CustomerRole;
}

function getRoleAndCustomerRole({ senderOrRider, customerOrPro }: RoleAnswers): Roles {
  if (!senderOrRider || !customerOrPro) return { role: 'customer' };
  if (customerOrPro === CustomerOrProKinds.Customer) return { role: 'customer', customerRole: senderOrRider };
  return { role: senderOrRider === SenderOrRiderKinds.Sender ? 'shop_owner' : 'company_owner' };
}

/** The roles that follow from the answers to both steps. */
export function getRolesOfSteps({ senderOrRider, customerOrPro }: RegisterStepsValues) {
  return getRoleAndCustomerRole({ senderOrRider: senderOrRider?.kind, customerOrPro: customerOrPro?.kind });
}

/** Whether the account is finished and has another role than the one chosen here. An account keeps its role. */
export const hasOtherRole = ({ sign_up_finished, role }: User, stepsValues: RegisterStepsValues): boolean =>
  sign_up_finished && role !== getRolesOfSteps(stepsValues).role;
