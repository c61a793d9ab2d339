export const editRide = {
  screenHeaderTitle: "Éditer l'annonce",
} as const;
