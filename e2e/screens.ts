import type { Locator, Page } from '@playwright/test';

export const SENDER_TABS = ['Annonces', 'Factures', 'Publier', 'Messagerie', 'Menu'];
export const CARRIER_TABS = ['Recherche', 'Livraisons', 'Trajets', 'Messagerie', 'Menu'];

/** By what people recognise a screen. Those that are still to come say their name and parameters. */
const SIGNS: Record<string, (page: Page) => Locator> = {
  // Also while a question lies above it.
  RidesSearch: (page) => page.getByRole('button', { name: 'Rechercher une ville', includeHidden: true }),
  CurrentUserProfile: (page) => page.getByRole('heading', { name: 'Mon profil' }),
  Infos: (page) => page.getByRole('heading', { name: 'Mes informations' }),
  PersonalInformations: (page) => page.getByRole('heading', { name: 'Infos personnelles' }),
  RideProposalsAndMatchingRoutes: (page) =>
    page.getByRole('radio', { name: 'Transporteurs faisant ce trajet', checked: true }),
  // Of Sophie, who sends the guitar.
  Conversation: (page) => page.getByRole('heading', { name: 'Sophie Martin' }),
  UserRelatedRides: (page) =>
    page.getByRole('heading', { name: /^(Mes annonces|Livraisons)$/, includeHidden: true }),
};

export function findScreen(page: Page, name: string, params?: object): Locator {
  return (
    SIGNS[name]?.(page) ??
    page
      .getByRole('heading', { name, exact: true })
      .locator('..')
      .filter({ hasText: params && JSON.stringify(params) })
  );
}
