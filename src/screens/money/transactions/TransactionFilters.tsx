import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { ShortDivider } from '@/components/page/Divider';
import { Text } from '@/components/primitives/Text';
import { CheckboxMark } from '@/forms/choices/Checkbox';
import { Select } from '@/forms/select/Select';
import { useTranslation } from '@/i18n/useTranslation';
import type { TransactionPeriodFilter } from '@/queries/paged/filters';
import { useCurrentUser } from '@/session/useCurrentUser';
import { Fragment } from 'react';
import { useTransactionsScreen } from './TransactionsScreenContext';
import { getTypeRows, includesEvery, toggleTypes, type TypeRow } from './typeFilters';

/** The filters by period and by type. There is no button to apply them: each change filters the list. */
export function TransactionFilters() {
  const { currentUser } = useCurrentUser();
  return (
    <>
      <PeriodFilter />
      {getTypeRows(currentUser).map((rows, index) => (
        <Fragment key={`group-${index}`}>
          <ShortDivider marginVertical="m" />
          {rows.map((row) => (
            <CheckboxFilter key={row.name} {...row} />
          ))}
        </Fragment>
      ))}
    </>
  );
}

function PeriodFilter() {
  const { t } = useTranslation('transactions', { keyPrefix: 'filters.period' });
  const { periodFilter, setPeriodFilter } = useTransactionsScreen();
  const items: Record<TransactionPeriodFilter, { label: string }> = {
    Last30Days: { label: t('last30Days') },
    CurrentMonth: { label: t('currentMonth') },
    LastMonth: { label: t('lastMonth') },
    Last2Months: { label: t('last2Months') },
    LastYear: { label: t('lastYear') },
    CurrentYear: { label: t('currentYear') },
    All: { label: t('all') },
  };
  return (
    <Select
      label={t('title')}
      title={t('title')}
      items={items}
      selectedItem={periodFilter}
      onChange={(period) => setPeriodFilter(period as TransactionPeriodFilter)}
    />
  );
}

function CheckboxFilter({ name, values }: TypeRow) {
  const { t } = useTranslation('transactions', { keyPrefix: 'filters.type' });
  const { typeFilters, setTypeFilters } = useTransactionsScreen();
  const isTicked = includesEvery(typeFilters, values);
  return (
    <PressableHighlight
      role="checkbox"
      aria-checked={isTicked}
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      paddingVertical="xs"
      hitSlop={{ top: 7, bottom: 7 }}
      onPress={() => setTypeFilters(toggleTypes(typeFilters, values))}
    >
      <CheckboxMark value={isTicked} marginRight="sToM" />
      <Text color="highlighted">{t(name)}</Text>
    </PressableHighlight>
  );
}
