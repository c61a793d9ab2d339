import { conversations } from './fr/conversations';
import { offers } from './fr/offers';
import { profile } from './fr/profile';
import { rides } from './fr/rides';
import { ridesSearch } from './fr/ridesSearch';
import { routes } from './fr/routes';
import { technicalInfos } from './fr/technicalInfos';
import { transactions } from './fr/transactions';
import { welcome } from './fr/welcome';
import { formatDate } from './dates';
import { formatDatesWith } from './insertValues';
import { TRANSLATIONS } from './texts';

// The screens behind the sign-in import this file, which adds their texts before the first of them renders.
Object.assign(TRANSLATIONS.fr, {
  conversations,
  offers,
  profile,
  technicalInfos,
  rides,
  welcome,
  transactions,
  ridesSearch,
  routes,
});

formatDatesWith(formatDate);
