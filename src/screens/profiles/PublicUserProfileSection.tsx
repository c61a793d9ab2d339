import type { StackNavigation } from '@/app/routes';
import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import { Fragment, type ReactElement } from 'react';

/** Number of items that a section shows. A button opens the full list. */
const SHOWN_COUNT = 3;

const KINDS = {
  ratings: {
    title: 'ratings.title',
    seeAll: 'ratings.seeAllRatingsButton.label',
    screen: 'PublicUserRatings',
  },
  rides: { title: 'rides.title', seeAll: 'rides.seeAllRidesButton.label', screen: 'PublicUserRides' },
  routes: { title: 'routes.title', seeAll: 'routes.seeAllRoutesButton.label', screen: 'PublicUserRoutes' },
} as const;

interface PublicUserProfileSectionProps<Item> {
  userId: number;
  kind: keyof typeof KINDS;
  /** The items loaded so far. */
  items: Item[];
  /** Total number of items, loaded or not. */
  count?: number;
  renderItem: (item: Item) => ReactElement;
}

/** The first ratings, rides or routes of a user, with a button that opens the full list. */
export function PublicUserProfileSection<Item extends { id: number }>({
  userId,
  kind,
  items,
  count: knownCount,
  renderItem,
}: PublicUserProfileSectionProps<Item>) {
  const { t } = useTranslation('profile', { keyPrefix: 'publicProfile' });
  const navigation = useNavigation<StackNavigation>();
  const { title, seeAll, screen } = KINDS[kind];
  const count = knownCount ?? items.length;
  if (items.length === 0) return null;

  return (
    <Box marginTop="l" gap="s">
      <Text role="heading" variant="bodyLarge" fontFamily="medium" color="highlighted">
        <RichText
          t={t}
          i18nKey={title}
          count={count}
          components={{ Highlighted: <Text color="primary" /> }}
        />
      </Text>
      {items.slice(0, SHOWN_COUNT).map((item) => (
        <Fragment key={item.id}>{renderItem(item)}</Fragment>
      ))}
      {count > SHOWN_COUNT && (
        <Button
          variant="contained"
          color="secondary"
          alignSelf="center"
          marginTop="s"
          onPress={() => navigation.navigate(screen, { userId })}
        >
          {t(seeAll)}
        </Button>
      )}
    </Box>
  );
}
