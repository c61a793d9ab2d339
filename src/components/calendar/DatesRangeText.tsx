import { readDay } from '@/core/days';
import { formatDate } from '@/i18n/dates';
import { useTranslation } from '@/i18n/useTranslation';
import ArrowIcon from '@assets/icons/arrow-right.svg';
import { SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import type { DatesRange } from './datesRange';

const ARROW_SIZE = 16;

/** A range as "dd/MM/yyyy", with an arrow between its days when there are two. */
export function DatesRangeText({ range }: { range: DatesRange }) {
  const { t } = useTranslation('commons', { keyPrefix: 'datePicker' });
  const placeholder = <Text customColor="textFieldPlaceholderColor">{t('buttonPlaceholder')}</Text>;
  const arrow = (
    <SvgIcon
      icon={ArrowIcon}
      width={ARROW_SIZE}
      height={ARROW_SIZE}
      color="textFieldIconColor"
      marginHorizontal="sToM"
    />
  );

  if (!range?.start) {
    return (
      <>
        {placeholder}
        {arrow}
        {placeholder}
      </>
    );
  }
  return (
    <>
      <Day>{range.start}</Day>
      {range.end && range.end !== range.start ? (
        <>
          {arrow}
          <Day>{range.end}</Day>
        </>
      ) : null}
    </>
  );
}

function Day({ children }: { children: string }) {
  return <Text customColor="textFieldTextColor">{formatDate(readDay(children), 'dd/MM/yyyy')}</Text>;
}
