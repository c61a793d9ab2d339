import type { Store } from '../../store/store';
import type { Person } from '../people';
import type { SeededRide } from '../rides';
import type { Story } from '../stories';

/** A situation in the testers' guide: its title, and the accounts that see it, each with the path of a screen. */
export type Case = [title: string, ...views: [account: string, path: string][]];

/** Situations of one subject with the people, rides and deals that they need. */
export interface CaseGroup {
  title: string;
  people?: Person[];
  rides?: SeededRide[];
  stories?: Story[];
  /** Seeds the records of this subject that are neither people, rides nor stories. */
  complete?(store: Store): void;
  cases: Case[];
}
