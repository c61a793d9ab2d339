import { getUserRelationToSearchableRides } from './getUserRelationToSearchableRides';

/** The tab on which a user's signed-in app opens. */
export function getInitialConnectedBottomTabRouteName(
  roles: Parameters<typeof getUserRelationToSearchableRides>[0],
): 'UserRelatedRides' | 'RidesSearch' {
  return getUserRelationToSearchableRides(roles) === 'owner' ? 'UserRelatedRides' : 'RidesSearch';
}
