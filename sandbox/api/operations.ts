import type { HttpRoute } from '../http/exchange';
import type { Marketplace } from '../marketplace';
import { accountOperations } from './account';
import { belongingsOperations } from './account-belongings';
import { companyOperations } from './companies';
import type { Operation } from './operation';
import { peopleOperations } from './people';
import { rideOperations } from './rides';
import { sessionOperations } from './sessions';

const OPERATIONS: Operation[] = [
  ...sessionOperations,
  ...accountOperations,
  ...belongingsOperations,
  ...peopleOperations,
  ...companyOperations,
  ...rideOperations,
];

export function createOperationRoutes(marketplace: Marketplace): HttpRoute[] {
  return OPERATIONS.map((create) => create(marketplace));
}
