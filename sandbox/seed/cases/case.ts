import type { Store } from '../../store/store';
import type { Person } from '../people';
import type { SeededRide } from '../rides';
import type { Story } from '../stories';

/** A situation to look at: what it is, and the people who see it, each on a path of the app. */
export type Case = [title: string, ...views: [account: string, path: string][]];

/** Situations of one subject with the people, rides and deals that they need. */
export interface CaseGroup {
  title: string;
  people?: Person[];
  rides?: SeededRide[];
  stories?: Story[];
  /** What no table says. */
  complete?(store: Store): void;
  cases: Case[];
}
