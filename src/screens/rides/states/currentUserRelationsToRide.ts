export const CurrentUserRelationsToRide = { Owner: 'owner', Rider: 'rider', None: 'none' } as const;

export type CurrentUserRelationToRide =
  (typeof CurrentUserRelationsToRide)[keyof typeof CurrentUserRelationsToRide];
