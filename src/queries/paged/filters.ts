/** What the list of conversations can be narrowed to. */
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

/** An owner's rides are those that they published, a rider's those that they made an offer for. */
export const UserRelationsToSearchableRides = { Rider: 'rider', Owner: 'owner' } as const;
export type UserRelationToSearchableRides =
  (typeof UserRelationsToSearchableRides)[keyof typeof UserRelationsToSearchableRides];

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
