import type { HttpRoute } from '../http/exchange';
import type { Marketplace, Operation } from './operation';
import { sessionOperations } from './sessions';

const OPERATIONS: Operation[] = [...sessionOperations];

export function createOperationRoutes(marketplace: Marketplace): HttpRoute[] {
  return OPERATIONS.map((create) => create(marketplace));
}
