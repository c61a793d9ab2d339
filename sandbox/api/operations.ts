import type { HttpRoute } from '../http/exchange';
import type { Marketplace } from '../marketplace';
import { accountOperations } from './account';
import { belongingsOperations } from './account-belongings';
import { checkoutOperations } from './checkout';
import { companyOperations } from './companies';
import { conversationOperations } from './conversations';
import { deliveryOperations } from './deliveries';
import { deliveryInformationOperations } from './delivery-information';
import { geocodingRoute } from './geocoding';
import { offerOperations } from './offers';
import type { Operation } from './operation';
import { peopleOperations } from './people';
import { ridePublishingOperations } from './ride-publishing';
import { rideSearchOperations } from './ride-search';
import { rideOperations } from './rides';
import { routeOperations } from './routes';
import { createSearchIndexRoutes } from './search-index';
import { sessionOperations } from './sessions';
import { transactionOperations } from './transactions';

const OPERATIONS: Operation[] = [
  ...sessionOperations,
  ...accountOperations,
  ...belongingsOperations,
  ...peopleOperations,
  ...companyOperations,
  ...rideOperations,
  ...ridePublishingOperations,
  ...rideSearchOperations,
  ...routeOperations,
  ...offerOperations,
  ...conversationOperations,
  ...deliveryOperations,
  ...deliveryInformationOperations,
  ...checkoutOperations,
  ...transactionOperations,
];

export function createOperationRoutes(marketplace: Marketplace): HttpRoute[] {
  return [
    ...OPERATIONS.map((create) => create(marketplace)),
    ...createSearchIndexRoutes(marketplace.store),
    geocodingRoute,
  ];
}
