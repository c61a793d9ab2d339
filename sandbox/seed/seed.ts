import type { Store } from '../store/store';
import { seedBelongings } from './belongings';
import { seedCases } from './cases/cases';
import { seedCompanies } from './companies';
import { seedDeals } from './deals';
import { seedGeneratedRides } from './generated-rides';
import { seedMoney } from './money';
import { seedNamedRides } from './named-rides';
import { seedPeople } from './people';
import { seedRatings } from './ratings';
import { seedRoutes } from './routes';

/** Fills an empty store. The order matters, because later records refer to earlier ones by their ids. */
export function seed(store: Store): void {
  seedPeople(store);
  seedCompanies(store);
  seedBelongings(store);
  seedNamedRides(store);
  seedRoutes(store);
  seedDeals(store);
  seedMoney(store);
  seedRatings(store);
  seedCases(store);
  seedGeneratedRides(store);
}
