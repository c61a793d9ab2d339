import { TRANSACTION_TYPE_FILTERS, type TransactionTypeFilter } from '@/api/enumerations/payments';
import type { RouteOf } from '@/app/routes';
import { Card } from '@/components/cards/Card';
import { PagedList } from '@/components/lists/PagedList';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useDebouncedText, useDebouncedValue } from '@/components/searchModal/useDebouncedText';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { type TransactionPeriodFilter, TransactionPeriodFilters } from '@/queries/paged/filters';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useInfiniteTransactions } from '@/queries/paged/useInfiniteTransactions';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { TransactionItem } from './TransactionItem';
import { TransactionsListHeader } from './TransactionsListHeader';
import { TransactionsScreenContext } from './TransactionsScreenContext';

/** Debounce of the filters, in milliseconds. */
const QUIET_TIME_BEFORE_SEARCH = 400;

/** Each combination of filters has its own cache entry: drop those that are no longer shown. */
const OPTIONS = { gcTime: 0 };

/**
 * The balance, the buttons for pay-out and top-up, and the list of transactions. Senders also have this screen as a
 * tab.
 */
export function TransactionsScreen() {
  const { t } = useTranslation('transactions');
  const { hideGoBackTouchable } = useRoute<RouteOf<'Invoices'>>().params ?? {};
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader
        showGoBackTouchable={!hideGoBackTouchable}
        label={<ScreenHeaderTitle variant="heading2">{t('title')}</ScreenHeaderTitle>}
      />
      <SearchableTransactionsList />
    </Box>
  );
}

function SearchableTransactionsList() {
  const { spacing } = useTheme();
  const { currentUser } = useCurrentUser();
  const [searchFilter, setSearchFilter] = useState('');
  const [typeFilters, setTypeFilters] = useState<TransactionTypeFilter[]>([...TRANSACTION_TYPE_FILTERS]);
  const [periodFilter, setPeriodFilter] = useState<TransactionPeriodFilter>(TransactionPeriodFilters.All);

  const query = useInfiniteTransactions({
    search: useDebouncedText(searchFilter, QUIET_TIME_BEFORE_SEARCH),
    types: useDebouncedValue(typeFilters, QUIET_TIME_BEFORE_SEARCH),
    period: useDebouncedValue(periodFilter, QUIET_TIME_BEFORE_SEARCH),
    options: OPTIONS,
  });

  return (
    <TransactionsScreenContext
      value={{ searchFilter, setSearchFilter, typeFilters, setTypeFilters, periodFilter, setPeriodFilter }}
    >
      <KeyboardAvoidingView style={{ flex: 1 }}>
        <PagedList
          query={query}
          items="transactions"
          renderItem={({ item, index }) =>
            currentUser && (
              <TransactionItem
                transaction={item}
                currentUserId={currentUser.id}
                marginTop={index > 0 ? 's' : undefined}
              />
            )
          }
          skeleton={<TransactionsListItemSkeleton />}
          ListHeaderComponent={TransactionsListHeader}
          ListEmptyComponent={NoTransaction}
          contentContainerStyle={{ padding: spacing.m, paddingBottom: spacing.l }}
        />
      </KeyboardAvoidingView>
    </TransactionsScreenContext>
  );
}

function NoTransaction() {
  const { t } = useTranslation('transactions');
  return (
    <Text textAlign="center" margin="l">
      {t('noResult')}
    </Text>
  );
}

/** Widths of the skeleton's small lines, below those for title and reference. */
const SMALL_LINES = ['35%', '35%', '45%'];

/** The skeleton of a transaction's card. */
function TransactionsListItemSkeleton() {
  const { spacing, textVariants } = useTheme();
  const referenceTop = textVariants.heading3.lineHeight + spacing.s;
  const smallLinesTop = referenceTop + textVariants.defaults.lineHeight + spacing.s;
  const smallLineHeight = textVariants.bodySmall.lineHeight + spacing.s;

  return (
    <Card variant="outlined" color="secondary" padding="sToM" marginBottom="s">
      <SkeletonContainer
        width="100%"
        height={smallLinesTop + SMALL_LINES.length * smallLineHeight - spacing.s}
      >
        <Skeleton.Text variant="heading3" width="60%" />
        <Skeleton.Text variant="heading3" x="75%" width="25%" />
        <Skeleton.Text variant="defaults" y={referenceTop} width="60%" />
        {SMALL_LINES.map((width, index) => (
          <Skeleton.Text key={`line-${index}`} y={smallLinesTop + index * smallLineHeight} width={width} />
        ))}
      </SkeletonContainer>
    </Card>
  );
}
