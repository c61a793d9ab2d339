/** The filters of the conversations list. */
export const SearchableConversationsFilters = {
  All: 'all',
  Inbox: 'inbox',
  UnRead: 'unread',
  InProgress: 'in_progress',
  AwaitingResponse: 'awaiting_response',
  ArchivedOrDeleted: 'trash',
} as const;
export type SearchableConversationsFilter =
  (typeof SearchableConversationsFilters)[keyof typeof SearchableConversationsFilters];

/** Whose rides a list shows: those that an owner has published, or those that a rider has made an offer for. */
export const UserRelationsToSearchableRides = { Rider: 'rider', Owner: 'owner' } as const;
export type UserRelationToSearchableRides =
  (typeof UserRelationsToSearchableRides)[keyof typeof UserRelationsToSearchableRides];

/** The filters of an owner's list of rides. */
export const SearchableRidesRideOwnerFilters = {
  All: 'all',
  InProgress: 'inProgress',
  Coming: 'coming',
  Finished: 'finished',
} as const;
export type SearchableRidesRideOwnerFilter =
  (typeof SearchableRidesRideOwnerFilters)[keyof typeof SearchableRidesRideOwnerFilters];

/** The filters of a carrier's list of deliveries. */
export const SearchableRidesRiderFilters = {
  All: 'all',
  InProgress: 'inProgress',
  Coming: 'coming',
  Finished: 'finished',
} as const;
export type SearchableRidesRiderFilter =
  (typeof SearchableRidesRiderFilters)[keyof typeof SearchableRidesRiderFilters];

/** The selected filter of each of the two lists. */
export interface SelectedFilters {
  owner?: SearchableRidesRideOwnerFilter;
  rider?: SearchableRidesRiderFilter;
}

export const TransactionPeriodFilters = {
  Last30Days: 'Last30Days',
  CurrentMonth: 'CurrentMonth',
  LastMonth: 'LastMonth',
  Last2Months: 'Last2Months',
  CurrentYear: 'CurrentYear',
  LastYear: 'LastYear',
  All: 'All',
} as const;
export type TransactionPeriodFilter = keyof typeof TransactionPeriodFilters;
