import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import type { UserRole } from '@/api/enumerations/users';
import type { User } from '@/api/records/user';
import { Chip } from '@/components/chips/Chip';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { FailedRead } from '@/components/page/FailedRead';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasFirstTryEnded } from '@/queries/mergedFetchStates';
import { useUbos } from '@/queries/useUbos';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { MenuItem } from '../MenuItem';
import { getMissingElements } from './missingElements';
import { RemoveAccountButton } from './RemoveAccountButton';

const ENTRIES = {
  personalInfos: { title: 'personalInformations', screen: 'PersonalInformations' },
  password: { title: 'password', screen: 'EditPassword' },
  deliveryPoints: { title: 'deliveryPoints', screen: 'DeliveryPoints' },
  companyInfos: { title: 'companyInformations', screen: 'CompanyInfos' },
  companyDocuments: { title: 'companyDocuments', screen: 'LegalDocuments' },
  bankDetails: { title: 'bankDetails', screen: 'BankDetails' },
} as const;

type InfosEntry = keyof typeof ENTRIES;

const INFOS_ENTRIES_BY_ROLE: Partial<Record<UserRole, InfosEntry[]>> = {
  customer: ['personalInfos', 'password', 'deliveryPoints', 'bankDetails'],
  shop_owner: ['personalInfos', 'password', 'deliveryPoints', 'bankDetails'],
  company_owner: ['personalInfos', 'password', 'companyInfos', 'companyDocuments', 'bankDetails'],
};

/** Menu of the account's screens. Each row shows how many elements are missing on its screen. */
export function InfosScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'informations' });
  const { currentUser } = useCurrentUser();
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      {currentUser && <InfosContent user={currentUser} />}
    </Box>
  );
}

function InfosContent({ user }: { user: User }) {
  const { spacing } = useTheme();
  const isCompanyOwner = user.role === 'company_owner';
  const ubos = useUbos({ companyId: user.company_id, options: { enabled: isCompanyOwner } });
  const missingElements: Partial<Record<InfosEntry, unknown[]>> = getMissingElements({
    ...user,
    ubos: ubos.data,
  });
  // Show the menu even if the company's beneficial owners fail to load: their error shows above the menu.
  const isLoading = !useHasFirstTryEnded(ubos);
  const loading = useFetchStateElements({ ...ubos, isLoading, error: null });
  if (loading) return loading;

  return (
    <ScrollView contentContainerStyle={[CONTENT_WIDTH, { padding: spacing.m, gap: spacing.s }]}>
      {!ubos.data && ubos.error && <FailedRead error={ubos.error} refetch={ubos.refetch} />}
      {(INFOS_ENTRIES_BY_ROLE[user.role] ?? []).map((entry) => (
        <InfosItem key={entry} entry={entry} missingElementsCount={missingElements[entry]?.length} />
      ))}
      <RemoveAccountButton marginTop="xl" />
    </ScrollView>
  );
}

function InfosItem({ entry, missingElementsCount }: { entry: InfosEntry; missingElementsCount?: number }) {
  const { t } = useTranslation('profile', { keyPrefix: 'informations.entries' });
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  const { title, screen } = ENTRIES[entry];
  return (
    <MenuItem title={t(title)} onPress={() => navigation.navigate(screen)}>
      {missingElementsCount ? (
        <Chip size="small" color="process" paddingVertical="none" minHeight={20}>
          {String(missingElementsCount)}
        </Chip>
      ) : null}
    </MenuItem>
  );
}
