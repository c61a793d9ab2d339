import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { SearchField } from '@/components/fields/SearchField';
import { useGoToTab } from '@/components/navigation/useGoToTab';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import FiltersIcon from '@assets/icons/filters.svg';
import { useRef } from 'react';
import { CurrentUserBalanceSurface } from '../CurrentUserBalanceSurface';
import { PayOutButton } from '../payOut/PayOutButton';
import { areDocumentsBeingChecked, canRechargeWallet, hasPaymentDocumentsValidated } from '../wallet';
import { TransactionFilters } from './TransactionFilters';
import { useTransactionsScreen } from './TransactionsScreenContext';

export function TransactionsListHeader() {
  const { t } = useTranslation('transactions', { keyPrefix: 'balance' });
  return (
    <Box marginBottom="m">
      <Text>{t('subTitle')}</Text>
      <MissingInformations />
      <CurrentUserBalanceSurface marginTop="m" />
      <PayOutButton marginTop="m" />
      <RechargeWalletButton />
      <TransactionsSearchAndFilters />
    </Box>
  );
}

/** Says that a pay-out needs more information, and leads to the screens that ask for it. */
function MissingInformations() {
  const { t } = useTranslation('transactions', { keyPrefix: 'balance' });
  const goToTab = useGoToTab();
  const { currentUser } = useCurrentUser();
  if (!currentUser || hasPaymentDocumentsValidated(currentUser) || !(currentUser.balance > 0)) return null;
  if (areDocumentsBeingChecked(currentUser))
    return <Text marginTop="s">{t('documentsAreBeingChecked')}</Text>;

  return (
    <>
      <Text marginTop="s">{t('kycAlert')}</Text>
      <Button
        variant="contained"
        size="small"
        marginTop="m"
        onPress={() =>
          goToTab({ screen: 'CurrentUserProfileStack', params: { initial: false, screen: 'Infos' } })
        }
      >
        {t('kycCta')}
      </Button>
    </>
  );
}

function RechargeWalletButton() {
  const { t } = useTranslation('transactions', { keyPrefix: 'balance' });
  const goToTab = useGoToTab();
  const { currentUser } = useCurrentUser();
  if (!currentUser || !canRechargeWallet(currentUser)) return null;

  return (
    <Button
      variant="contained"
      color="secondary"
      marginTop="m"
      onPress={() =>
        goToTab({ screen: 'CurrentUserProfileStack', params: { initial: false, screen: 'RechargeWallet' } })
      }
    >
      {t('rechargeWalletButton')}
    </Button>
  );
}

const FILTERS_ICON_SIZE = 18;

function TransactionsSearchAndFilters(props: BoxProps) {
  const { t } = useTranslation('transactions', { keyPrefix: 'filters' });
  const { searchFilter, setSearchFilter } = useTransactionsScreen();
  const modal = useRef<BottomModalHandle>(null);
  return (
    <Box flexDirection="row" alignItems="center" marginTop="m" {...props}>
      <SearchField
        flex={1}
        value={searchFilter}
        onChange={setSearchFilter}
        placeholder={t('search.placeholder')}
      />
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.filters}
        hitSlop={14}
        marginLeft="l"
        marginRight="s"
        onPress={() => modal.current?.present()}
      >
        <SvgIcon icon={FiltersIcon} width={FILTERS_ICON_SIZE} height={FILTERS_ICON_SIZE} color="primary" />
      </PressableHighlight>
      <BottomModal ref={modal} name="transactions-filters" aria-label={ACCESSIBILITY_NAMES.filters}>
        <TransactionFilters />
      </BottomModal>
    </Box>
  );
}
