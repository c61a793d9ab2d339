import { expect, test } from './marketplace';
import { choosePlace, getCount, getSearches, openCriteria, openSearch, swipe } from './rideSearch';

test('an alert saved from a search requires the missing fields, and filters searches until it is deleted', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await page.getByRole('button', { name: 'Filtres' }).click();
  await page.getByRole('button', { name: 'Prix minimum' }).click();
  await page.getByRole('textbox', { name: 'Prix minimum accepté' }).fill('50');
  await page.getByRole('button', { name: /^Voir les \d+ annonces$/ }).click();

  await page.getByRole('button', { name: "Enregistrer l'alerte" }).click();
  await expect(page.getByRole('heading', { name: 'Créer mon trajet' })).toBeVisible();
  await expect(page.getByText('Ce champ est requis').first()).toBeVisible();
  await page.getByRole('radio', { name: 'Autour de' }).click();
  await choosePlace(page, 'Ville ou adresse', 'Ajaccio');
  await page.getByRole('radio', { name: 'Petite voiture' }).click();
  await page.getByRole('radio', { name: /^Taille M/ }).click();
  await page.getByRole('button', { name: 'Appliquer' }).click();

  await page.getByRole('dialog').getByRole('button', { name: 'Voir mes alertes' }).click();
  const created = (await marketplace.getRequests('/api/v1/routes')).find(({ method }) => method === 'POST');
  expect(created?.body.route).toMatchObject({
    min_price: 5000,
    kind: 'recurring',
    vehicule_type: 'small_trunk',
  });

  const alert = page.getByRole('button', { name: /Autour de Ajaccio/ });
  await expect(alert).toBeVisible();
  const getSearchedAlerts = async () => (await getSearches(marketplace)).at(-1)?.routes_ids;
  await page.getByRole('button', { name: 'Voir tous les colis' }).click();
  await expect(page.getByRole('radio', { name: 'Sur mes trajets' })).toBeChecked();
  await expect.poll(getSearchedAlerts).toBeDefined();
  const searchedAlerts = (await getSearchedAlerts()) as number[];

  await page.getByRole('tab', { name: 'Trajets' }).click();
  await alert.locator('..').getByRole('button', { name: 'Que souhaitez-vous faire ?' }).click();
  await page.getByRole('button', { name: 'Supprimer' }).dblclick();
  await expect(page.getByText('Votre alerte a été supprimée.')).toBeVisible();
  await expect(alert).toHaveCount(0);

  await page.getByRole('radio', { name: /^Expirées/ }).click();
  await page.getByRole('button', { name: 'Que souhaitez-vous faire ?' }).click();
  await page.getByRole('button', { name: "Réactiver l'alerte" }).click();
  await expect(page.getByText('Ce champ est requis')).toBeVisible();
  await page.getByRole('button', { name: 'Annuler' }).click();
  await page.getByRole('tab', { name: 'Recherche' }).click();
  await expect.poll(getSearchedAlerts).toHaveLength(searchedAlerts.length - 1);
});

test('the vehicles of an alert open at the chosen one', async ({ page, marketplace }) => {
  await marketplace.signIn(page, 'karim@velmaro.test');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Trajets' }).click();
  await page.getByRole('button', { name: 'Que souhaitez-vous faire ?' }).first().click();
  await page.getByRole('button', { name: "Modifier l'alerte" }).click();
  await page.getByRole('button', { name: 'Mode de transport' }).click();
  await expect(page.getByRole('radio', { name: 'Bus', checked: true })).toBeInViewport({ ratio: 1 });
});

test('an expanded list saves its search only once; its button for the map fades out while it collapses', async ({
  page,
  marketplace,
}) => {
  await openSearch(page, marketplace);
  await openCriteria(page);
  await page.getByRole('radio', { name: 'Autour de' }).click();
  await choosePlace(page, 'Ville ou adresse', 'Lyon');
  await page.getByRole('button', { name: /^Voir/ }).click();
  await page.getByRole('button', { name: 'Filtres' }).click();
  await page.getByRole('button', { name: 'Mode de transport' }).click();
  await page.getByRole('radio', { name: 'Petite voiture' }).click();
  await page.getByRole('radio', { name: /^Taille XL/ }).click();
  await page.getByRole('button', { name: /^Voir/ }).click();
  await getCount(page).click();

  const backToMap = page.getByRole('button', { name: 'Voir la carte' });
  await expect(backToMap).toBeInViewport();
  const getOpacity = () =>
    backToMap.evaluate((button) => {
      let opacity = 1;
      for (let element: Element | null = button; element; element = element.parentElement)
        opacity *= Number(getComputedStyle(element).opacity);
      return opacity;
    });
  let opacity = 1;
  // Repeat the swipe, because the list ignores touches until it has stopped moving.
  await expect(async () => {
    await swipe(page, 160, 520, async () => {
      await page.waitForTimeout(200);
      opacity = await getOpacity();
    });
    expect(opacity).toBeLessThan(0.9);
  }).toPass();
  expect(opacity).toBeGreaterThan(0.1);
  await expect(backToMap).toBeHidden();

  await getCount(page).click();
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/api/v1/routes', async (route) => {
    await isAnswered;
    await route.fallback();
  });
  const save = page.getByRole('button', { name: "Enregistrer l'alerte" });
  await save.click();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 20);
  // Scrolling replaces the busy save button by another button of the same name: wait for the new button.
  await expect(save).toHaveAttribute('aria-busy', 'false');
  await save.click();
  answer();
  await page.getByRole('button', { name: 'OK, super !' }).click();
  // Pressed once more, the button only says again that the alert is saved.
  await save.click();
  await page.getByRole('button', { name: 'OK, super !' }).click();
  const requests = await marketplace.getRequests('/api/v1/routes');
  const created = requests.filter(({ method }) => method === 'POST');
  expect(created).toHaveLength(1);
});

test('an alert from the current position is saved with its town, or asks for a place if none is found', async ({
  page,
  marketplace,
}) => {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 45.764, longitude: 4.8357 });
  await openSearch(page, marketplace);
  await page.getByRole('radio', { name: 'Autour de moi' }).click();
  await page.getByRole('button', { name: 'Autour de Position actuelle' }).click();
  await page.getByRole('radio', { name: 'Sur un trajet' }).click();
  await page.getByRole('button', { name: 'Inverser le départ et l’arrivée' }).click();
  await choosePlace(page, 'Lieu de départ', 'Grenoble');
  await page.getByRole('button', { name: /^(Voir|0)/ }).click();
  await page.getByRole('button', { name: "Enregistrer l'alerte" }).click();
  await page.getByRole('radio', { name: 'Petite voiture' }).click();
  await page.getByRole('radio', { name: /^Taille M/ }).click();

  const noTown = '**/geocoding/**/4.8357,45.764*';
  await page.route(noTown, (route) => route.fulfill({ json: { features: [] } }));
  await page.getByRole('button', { name: 'Appliquer' }).click();
  await expect(page.getByText('Impossible de trouver votre position')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Lieu d’arrivée : Saisissez une ville' })).toBeVisible();
  await page.getByRole('button', { name: 'Annuler' }).click();

  await page.unroute(noTown);
  await page.getByRole('button', { name: "Enregistrer l'alerte" }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Voir mes alertes' }).click();
  await expect(page.getByRole('button', { name: /Grenoble, France - Lyon, France/ })).toBeVisible();
});
