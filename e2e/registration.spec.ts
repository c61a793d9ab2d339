import type { Page } from '@playwright/test';
import { expect, test } from './marketplace';
import {
  askForCode,
  button,
  chooseRole,
  enterCode,
  field,
  fillInCode,
  fillInIdentity,
  fillInPasswords,
  leaveEmailStep,
  next,
  type Role,
  startRegistration,
} from './registration';

const PUBLISH = { action: 'Publier une annonce', tab: 'Publier' };
const SEARCH = { action: 'Rechercher un colis à livrer', tab: 'Recherche' };

interface Newcomer {
  role: Role;
  company?: 'shop' | 'carrier';
  slides: string[];
  action: string;
  tab: string;
}

const NEWCOMERS: Newcomer[] = [
  {
    role: ['Expéditeur', 'Particulier'],
    slides: [
      'Déposez votre annonce',
      'Faites jusqu’à 80% d’économie',
      'Envoyez votre colis en toute sécurité',
    ],
    ...PUBLISH,
  },
  {
    role: ['Transporteur', 'Particulier'],
    slides: ['Recherchez des annonces', 'Rentabilisez vos trajets', 'Soyez alerté(e) en cas d’opportunité'],
    ...SEARCH,
  },
  {
    role: ['Expéditeur', 'Professionnel'],
    company: 'shop',
    slides: [
      'Déposez votre annonce',
      'Sélectionnez votre transporteur',
      'Envoyez votre colis en toute sécurité',
    ],
    ...PUBLISH,
  },
  {
    role: ['Transporteur', 'Professionnel'],
    company: 'carrier',
    slides: [
      'Trouvez des annonces en un clic !',
      'Augmentez votre chiffre d’affaires',
      'Comptez sur nous pour vous aider',
    ],
    ...SEARCH,
  },
];

for (const { role, company, slides, action, tab } of NEWCOMERS) {
  test(`a new user (${role.join(', ')}) can register, sees the slides of this role and starts the first task`, async ({
    page,
    marketplace,
  }) => {
    await startRegistration(page);
    await leaveEmailStep(page);
    await chooseRole(page, role);
    await fillInIdentity(page);
    await fillInPasswords(page);
    if (company) await field(page, "Nom de l'entreprise").fill('Durand et filles');
    if (company === 'carrier') await fillInCompany(page);
    await next(page);
    await askForCode(page);
    await enterCode(page, marketplace);

    for (const [index, title] of slides.entries()) {
      if (index > 0) await turnPage(page);
      await expect(page.getByRole('heading', { name: title })).toBeVisible();
      await expect(button(page, 'Passer')).toHaveCount(index === 0 ? 1 : 0);
      await expect(button(page, action)).toBeEnabled({ enabled: index === slides.length - 1 });
    }
    await button(page, action).click();
    await expect(page.getByRole('tab', { name: tab })).toHaveAttribute('aria-selected', 'true');

    await page.reload();
    await expect(page.getByRole('tab').first()).toBeVisible();
    await expect(button(page, 'Passer')).toHaveCount(0);
  });
}

test('Enter submits the phone number and the code', async ({ page, marketplace }) => {
  const alice = 'alice@velmaro.test';
  await marketplace.signIn(page, alice);
  await page.goto('/');
  await field(page, 'Numéro de téléphone').press('Enter');
  await fillInCode(page, marketplace, alice);
  await page.keyboard.press('Enter');
  await expect(button(page, 'Passer')).toBeVisible();
});

async function fillInCompany(page: Page) {
  await page.getByText('Sélectionnez une option').click();
  await page.getByText('SAS / SARL').click();
  await field(page, 'SIRET').fill('80000000000000');
  await field(page, "Adresse de l'entreprise").fill('12 rue des Lilas');
  await field(page, 'Code postal').fill('01000');
  await field(page, 'Ville').fill('Bourg-en-Bresse');
}

async function turnPage(page: Page) {
  const width = page.viewportSize()?.width ?? 0;
  await page.mouse.move(width / 2, width / 2);
  await page.mouse.wheel(width, 0);
}
