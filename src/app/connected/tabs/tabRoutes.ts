/** The tabs of all roles with the parameters that they take. */
export type ConnectedBottomTabParams = {
  RidesSearch: undefined;
  UserRelatedRides: undefined;
  RoutesStack: undefined;
  ConversationsList: undefined;
  CombinedConversations: undefined;
  CurrentUserProfileStack: undefined;
  Invoices: { hideGoBackTouchable?: boolean } | undefined;
  PublishRegularRideStack: { rideType: 'regular' | 'prePaid'; fromScreen: string };
};

export type TabRouteName = keyof ConnectedBottomTabParams;
