/** Names of controls that show no words, for those who cannot see them. */
export const ACCESSIBILITY_NAMES = {
  gender: 'Civilité',
  showPassword: 'Afficher le mot de passe',
  hidePassword: 'Masquer le mot de passe',
  previousMonth: 'Mois précédent',
  nextMonth: 'Mois suivant',
  pickedImage: 'Photo ajoutée',
  loading: 'Chargement',
  clearField: 'Effacer',
  refresh: 'Actualiser',
  switchLocations: 'Inverser le départ et l’arrivée',
  removeWaypoint: 'Supprimer l’étape',
  map: 'Carte',
  pickupPin: 'Lieu d’enlèvement',
  deliveryPin: 'Lieu de livraison',
  searchRadius: 'Distance en kilomètres',
} as const;
