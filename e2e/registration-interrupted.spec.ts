import { expect, loseAnswers, PASSWORD, test } from './marketplace';
import {
  acceptTerms,
  askForCode,
  button,
  choose,
  chooseRole,
  countRequests,
  EMAIL,
  enterCode,
  field,
  fillInCode,
  fillInIdentity,
  fillInPasswords,
  goBack,
  leaveEmailStep,
  makeAccount,
  next,
  PHONE,
  repeat,
  startRegistration,
} from './registration';

test('an app that was closed during the registration reopens at the same step and creates no second account', async ({
  page,
  context,
  marketplace,
}) => {
  await makeAccount(page);
  // Wait until the sign-in screen has left the browser history, so that the back button leads to the previous step.
  await expect(page).toHaveURL('/');
  await page.goBack();
  await expect(field(page, 'Prénom')).toHaveValue('Camille');
  await next(page);
  await expect(field(page, 'Numéro de téléphone')).toBeVisible();
  await page.reload();
  await askForCode(page);
  await expect(field(page, 'Code de vérification')).toBeVisible();
  await page.close();

  const reopened = await context.newPage();
  await reopened.goto('/');
  await expect(field(reopened, 'Code de vérification')).toBeVisible();
  await expect(reopened.getByText('+33 6 12 34 99 99')).toBeVisible();
  await reopened.goBack();
  await expect(field(reopened, 'Prénom')).toHaveValue('Camille');
  await expect(field(reopened, 'Date de naissance')).toHaveValue('10/05/1990');
  await reopened.goBack();
  await expect(reopened.getByRole('radio', { name: 'Particulier' })).toBeVisible();
  await goBack(reopened);
  await expect(reopened.getByRole('radio', { name: 'Expéditeur' })).toBeDisabled();
  await repeat(3, () => next(reopened));
  await enterCode(reopened, marketplace);
  await expect(button(reopened, 'Passer')).toBeVisible();
  expect(await countRequests(marketplace, 'POST', '/auth')).toBe(1);
});

test('going back by three steps keeps what was typed', async ({ page }) => {
  await startRegistration(page);
  await leaveEmailStep(page);
  await chooseRole(page, ['Transporteur', 'Particulier']);
  await fillInIdentity(page);
  await fillInPasswords(page);

  await repeat(3, () => goBack(page));
  await expect(field(page, 'Adresse e-mail')).toHaveValue(EMAIL);
  await expect(page.getByRole('checkbox', { name: "J'accepte les conditions" })).toBeChecked();
  await button(page, "Je m'inscris").click();
  await expect(page.getByRole('radio', { name: 'Transporteur' })).toBeChecked();
  await repeat(2, () => next(page));
  await expect(field(page, 'Date de naissance')).toHaveValue('10/05/1990');
  await expect(field(page, 'Confirmation de mot de passe')).toHaveValue(PASSWORD);
});

test('after a lost connection, the registration shows the same step with what was typed', async ({
  page,
  context,
  marketplace,
}) => {
  const loseNetwork = async () => {
    await context.setOffline(true);
    await expect(page.getByText('Merci de vous connecter et de réessayer.')).toBeVisible();
    await context.setOffline(false);
  };

  await startRegistration(page);
  await leaveEmailStep(page);
  await chooseRole(page, ['Transporteur', 'Particulier']);
  await fillInIdentity(page);
  await loseNetwork();
  await expect(field(page, 'Prénom')).toHaveValue('Camille');
  await goBack(page);
  await expect(page.getByRole('radio', { name: 'Particulier' })).toBeChecked();
  await next(page);
  await fillInPasswords(page);
  await next(page);
  await askForCode(page);
  await fillInCode(page, marketplace);
  await loseNetwork();
  await button(page, 'Valider').click();
  await expect(page.getByRole('heading', { name: 'Recherchez des annonces' })).toBeVisible();
});

test('after a lost connection, a registration that the user has left stays closed', async ({
  page,
  context,
}) => {
  await startRegistration(page);
  await field(page, 'Adresse e-mail').fill(EMAIL);
  await button(page, 'Déjà un compte? Connectez-vous').click();
  await context.setOffline(true);
  await expect(page.getByText('Merci de vous connecter et de réessayer.')).toBeVisible();
  await context.setOffline(false);
  await expect(button(page, 'Connexion')).toBeVisible();
});

test('the registration can be completed although the first answer to each request is lost', async ({
  page,
  marketplace,
}) => {
  /** Presses a button whose request reaches the server, but whose answer is lost. */
  const pressInVain = async (name: string, path: string) => {
    await loseAnswers(page, `**/api/v1${path}`, 1);
    const failure = page.waitForEvent('requestfailed');
    await button(page, name).click();
    await failure;
    await expect(page.getByRole('alert')).toHaveText("Une erreur s'est produite 😕");
  };

  await startRegistration(page);
  await field(page, 'Adresse e-mail').fill(EMAIL);
  await acceptTerms(page);
  await pressInVain("Je m'inscris", '/checkers/email');
  await button(page, "Je m'inscris").click();
  await chooseRole(page, ['Transporteur', 'Particulier']);
  await fillInIdentity(page);
  await fillInPasswords(page);
  await pressInVain('Suivant', '/auth');
  await pressInVain('Suivant', '/auth/sign_in');
  // Going back to the e-mail address must not force the user to start again.
  await repeat(3, () => goBack(page));
  await button(page, "Je m'inscris").click();
  await repeat(3, () => next(page));

  await field(page, 'Numéro de téléphone').fill(PHONE);
  await pressInVain('Suivant', '/checkers/phone?*');
  await pressInVain('Suivant', '/auth');
  await pressInVain('Suivant', '/users/sms_confirm_code');
  await next(page);
  await fillInCode(page, marketplace);
  // The app finds out that the number is confirmed.
  await loseAnswers(page, '**/api/v1/checkers/phone', 1);
  await button(page, 'Valider').click();
  await expect(page.getByRole('heading', { name: 'Recherchez des annonces' })).toBeVisible();
});

test('a private account that already exists cannot become a professional one, and an error says so', async ({
  page,
}) => {
  await startRegistration(page);
  await leaveEmailStep(page);
  await chooseRole(page, ['Expéditeur', 'Particulier']);
  await fillInIdentity(page);
  await fillInPasswords(page);
  await loseAnswers(page, '**/api/v1/auth', 1);
  await next(page);
  await expect(page.getByRole('alert')).toHaveText("Une erreur s'est produite 😕");

  await goBack(page);
  await choose(page, 'Professionnel');
  await next(page);
  await field(page, "Nom de l'entreprise").fill('Durand');
  await next(page);
  await expect(page.getByRole('alert')).toHaveText(/^Votre compte existe déjà/);
  await expect(field(page, "Nom de l'entreprise")).toHaveCount(0);
  await goBack(page);
  await expect(page.getByRole('radio', { name: 'Particulier' })).toBeChecked();
  await repeat(2, () => next(page));
  await expect(field(page, 'Numéro de téléphone')).toBeVisible();
});

test('a double press with a slow server goes one step forward and creates one account', async ({
  page,
  marketplace,
}) => {
  await page.goto('/');
  await button(page, 'Pas de compte? Inscrivez-vous').dblclick({ delay: 50 });
  await leaveEmailStep(page);
  await choose(page, 'Expéditeur');
  await button(page, 'Suivant').dblclick({ delay: 50 });
  await expect(page.getByRole('radio', { name: 'Particulier' })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await choose(page, 'Particulier');
  await next(page);

  await fillInIdentity(page);
  await fillInPasswords(page);
  await marketplace.control('POST', '/answers', { path: '/api/v1/auth', delay_ms: 800 });
  await button(page, 'Suivant').dblclick({ delay: 50 });
  await expect(field(page, 'Numéro de téléphone')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(await countRequests(marketplace, 'POST', '/auth')).toBe(1);
});

test('the step for the phone number stays open when the answer to "Renvoyer le code" arrives late', async ({
  page,
  marketplace,
}) => {
  await marketplace.signIn(page, 'alice@velmaro.test');
  await page.goto('/');
  await askForCode(page);
  const path = '/api/v1/users/sms_confirm_code';
  await marketplace.control('POST', '/answers', { path, delay_ms: 500 });
  const answer = page.waitForResponse(`**${path}`);
  await page.getByRole('link', { name: 'Renvoyer le code' }).click();
  await page.getByRole('link', { name: 'Modifier le numéro' }).click();
  await (await answer).finished();
  await field(page, 'Numéro de téléphone').fill('0612340000');
  await expect(field(page, 'Code de vérification')).toHaveCount(0);
});
