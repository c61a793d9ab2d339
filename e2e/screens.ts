import type { Locator, Page } from '@playwright/test';

export const SENDER_TABS = ['Annonces', 'Factures', 'Publier', 'Messagerie', 'Menu'];
export const CARRIER_TABS = ['Recherche', 'Livraisons', 'Trajets', 'Messagerie', 'Menu'];

/** An element of each screen by which tests recognise it. */
const SIGNS = {
  // `includeHidden` also finds the screen behind a prompt.
  RidesSearch: (page: Page) =>
    page.getByRole('button', { name: 'Rechercher une ville', includeHidden: true }),
  CurrentUserProfile: (page: Page) => page.getByRole('heading', { name: 'Mon profil' }),
  Infos: (page: Page) => page.getByRole('heading', { name: 'Mes informations' }),
  PersonalInformations: (page: Page) => page.getByRole('heading', { name: 'Infos personnelles' }),
  RideProposalsAndMatchingRoutes: (page: Page) =>
    page.getByRole('radio', { name: 'Transporteurs faisant ce trajet', checked: true }),
  // The conversation's heading is Sophie's name, because the tests open the one between her and the carrier.
  Conversation: (page: Page) => page.getByRole('heading', { name: 'Sophie Martin' }),
  Routes: (page: Page) => page.getByRole('heading', { name: 'Alertes' }),
  Transactions: (page: Page) => page.getByRole('heading', { name: 'Mes paiements' }),
  UserRelatedRides: (page: Page) =>
    page.getByRole('heading', { name: /^(Mes annonces|Livraisons)$/, includeHidden: true }),
};

export function findScreen(page: Page, name: keyof typeof SIGNS): Locator {
  return SIGNS[name](page);
}
