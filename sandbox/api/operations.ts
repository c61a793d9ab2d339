import type { HttpRoute } from '../http/exchange';
import type { Marketplace } from '../marketplace';
import { accountOperations } from './account';
import { belongingsOperations } from './account-belongings';
import { checkoutOperations } from './checkout';
import { companyOperations } from './companies';
import { conversationOperations } from './conversations';
import { deliveryOperations } from './deliveries';
import { deliveryInformationOperations } from './delivery-information';
import { offerOperations } from './offers';
import type { Operation } from './operation';
import { peopleOperations } from './people';
import { rideSearchOperations } from './ride-search';
import { rideOperations } from './rides';
import { routeOperations } from './routes';
import { sessionOperations } from './sessions';

const OPERATIONS: Operation[] = [
  ...sessionOperations,
  ...accountOperations,
  ...belongingsOperations,
  ...peopleOperations,
  ...companyOperations,
  ...rideOperations,
  ...rideSearchOperations,
  ...routeOperations,
  ...offerOperations,
  ...conversationOperations,
  ...deliveryOperations,
  ...deliveryInformationOperations,
  ...checkoutOperations,
];

export function createOperationRoutes(marketplace: Marketplace): HttpRoute[] {
  return OPERATIONS.map((create) => create(marketplace));
}
