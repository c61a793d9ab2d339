import { elasticsearchClient } from '@/api/elasticsearchClient';
import type { RideObjectSuggestion } from '@/api/records/rideObject';
import type { RouteOf } from '@/app/routes';
import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Divider } from '@/components/page/Divider';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Text } from '@/components/primitives/Text';
import { SearchModalContainer } from '@/components/searchModal/SearchModalContainer';
import { SearchModalHeader } from '@/components/searchModal/SearchModalHeader';
import { useDebouncedText } from '@/components/searchModal/useDebouncedText';
import { useTheme } from '@/components/theme/useTheme';
import { log } from '@/core/log';
import { useTranslation } from '@/i18n/useTranslation';
import { BELOW_FIELD } from '@/platform/keyboard';
import type { WithQueryOptions } from '@/queries/queryOptions';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const PAUSE_BEFORE_SEARCH = 400;

/** Asks for the title of an object: a suggested one, which has usual sizes, or any typed text. */
export function RideObjectSuggestionsModalScreen() {
  const { t } = useTranslation('commons', { keyPrefix: 'rideObjectSuggestionsModal' });
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { value, onChange } = useRoute<RouteOf<'RideObjectSuggestionsModal'>>().params;

  const [inputValue, setInputValue] = useState(value);
  const search = useDebouncedText(inputValue, PAUSE_BEFORE_SEARCH).trim();
  const { data: suggestions = [], isFetching } = useRideObjectSuggestions({
    search,
    options: { enabled: search !== '' },
  });

  const choose = (choice: string | RideObjectSuggestion) => {
    // Ignore a second press: the screen is closing, and `goBack` would close the one below too.
    if (!navigation.isFocused()) return;
    onChange(choice);
    navigation.goBack();
  };

  return (
    <SearchModalContainer>
      <SearchModalHeader
        paddingHorizontal="m"
        marginBottom="m"
        inputValue={inputValue}
        onInputChange={setInputValue}
        isFetching={isFetching}
        textFieldProps={{
          textInputProps: { placeholder: t('input.placeholder'), 'aria-label': t('input.placeholder') },
        }}
      />
      <FlatList
        {...BELOW_FIELD}
        data={search ? suggestions : []}
        keyExtractor={({ title }, index) => `${index}-${title}`}
        renderItem={({ item }) => (
          <AnimatedBox entering={FadeIn} exiting={FadeOut}>
            <PressableHighlight paddingVertical="sToM" onPress={() => choose(item)}>
              <Text color="highlighted" numberOfLines={2}>
                {item.title}
              </Text>
            </PressableHighlight>
          </AnimatedBox>
        )}
        ListHeaderComponent={
          suggestions.length > 0 && search ? (
            <AnimatedBox entering={FadeIn} exiting={FadeOut}>
              <Text role="heading" variant="heading1" color="highlighted" marginBottom="s">
                {t('suggestions')}
              </Text>
            </AnimatedBox>
          ) : null
        }
        ListFooterComponent={
          search && inputValue.trim() && !isFetching ? (
            <TypedTitle hasSuggestions={suggestions.length > 0} onPress={() => choose(inputValue.trim())} />
          ) : null
        }
        contentContainerStyle={{ paddingHorizontal: spacing.m, paddingBottom: bottom + spacing.m }}
      />
    </SearchModalContainer>
  );
}

function TypedTitle({ hasSuggestions, onPress }: { hasSuggestions: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <AnimatedBox entering={FadeIn}>
      {hasSuggestions && <Divider marginVertical="l">{t('or')}</Divider>}
      <Button variant="contained" color="secondary" onPress={onPress}>
        {t('rideObjectSuggestionsModal.noSuggestion.buttonLabel')}
      </Button>
    </AnimatedBox>
  );
}

export const USE_RIDE_OBJECT_SUGGESTIONS_QUERY_KEY = 'USE_RIDE_OBJECT_SUGGESTIONS';

export async function queryRideObjectSuggestions(search: string): Promise<RideObjectSuggestion[]> {
  log('queryRideObjectSuggestions', 'Fetching ride objet suggestions... Search:', search);
  const suggestions = await elasticsearchClient.endpoints.rides.getRideObjectSuggestions(search);
  log('queryRideObjectSuggestions', 'Received ride object suggestions.');
  return suggestions;
}

function useRideObjectSuggestions({ search, options }: { search: string } & WithQueryOptions) {
  return useQuery({
    queryKey: [USE_RIDE_OBJECT_SUGGESTIONS_QUERY_KEY, { search }],
    queryFn: () => queryRideObjectSuggestions(search),
    ...options,
  });
}
