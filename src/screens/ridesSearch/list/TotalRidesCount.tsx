import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { FailedRead } from '@/components/page/FailedRead';
import { Text } from '@/components/primitives/Text';
import { SheetTitleContext } from '@/components/sheets/sheetContexts';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { use, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { TotalRidesCountSkeleton } from './TotalRidesCountSkeleton';

/** A touch that moves further, in points, has dragged the sheet and is no press. */
const LONGEST_PRESS = 10;

/** How far the text grows with the system's text size. A larger one would not fit the line. */
const MAX_ENLARGEMENT = 1.2;

/** The number of rides found, including those not loaded yet. A press expands or collapses the list. */
export function TotalRidesCount() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'listContent.bottomModal.header' });
  const { id: titleId } = use(SheetTitleContext);
  const { totalCount, error, query } = useRidesSearchDataContext();
  const { isListExpanded, setIsListExpanded } = useRidesSearchStore(
    pick('isListExpanded', 'setIsListExpanded'),
  );
  const pressStart = useRef(0);

  if (totalCount === undefined) {
    return error ? (
      <FailedRead size="line" error={error} refetch={query.refetch} />
    ) : (
      <TotalRidesCountSkeleton />
    );
  }

  const toggleList = ({ nativeEvent }: GestureResponderEvent) => {
    if (Math.abs(nativeEvent.pageY - pressStart.current) > LONGEST_PRESS) return;
    setIsListExpanded(!isListExpanded);
  };

  return (
    <PressableHighlight
      flexShrink={1}
      hitSlop={12}
      aria-expanded={isListExpanded}
      onPressIn={({ nativeEvent }) => {
        pressStart.current = nativeEvent.pageY;
      }}
      onPress={toggleList}
    >
      <Text
        id={titleId}
        variant="bodyLarge"
        fontFamily="semiBold"
        color="highlighted"
        maxFontSizeMultiplier={MAX_ENLARGEMENT}
      >
        <RichText
          t={t}
          i18nKey="ridesCount"
          components={{ Highlighted: <Text color="primary" /> }}
          count={totalCount}
        />
      </Text>
    </PressableHighlight>
  );
}
