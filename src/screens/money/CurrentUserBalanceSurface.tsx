import { transformPriceToFormattedPrice } from '@/api/money';
import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card, type CardProps, CardText } from '@/components/cards/Card';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** The balance of the wallet, refetched each time the screen gets focus. */
export function CurrentUserBalanceSurface(props: Omit<CardProps, 'children'>) {
  const { t } = useTranslation('transactions', { keyPrefix: 'balance' });
  const { currentUser, refetch } = useCurrentUser();
  // `useFocusEffect` reruns when its callback changes: keep it stable.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  return (
    <Card alignItems="center" {...props}>
      <Text variant="heading1" color="primary" marginBottom="s">
        {`${transformPriceToFormattedPrice(currentUser?.balance ?? 0)} €`}
      </Text>
      <CardText>{t('description')}</CardText>
    </Card>
  );
}

/** Shows the balance on the account's first page. A press opens the transactions. */
export function CurrentUserProfilePayments(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.payment' });
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  return (
    <Box {...props}>
      <Text role="heading" variant="heading3" color="highlighted" marginBottom="m">
        {t('title')}
      </Text>
      <PressableHighlight onPress={() => navigation.navigate('Transactions')}>
        <CurrentUserBalanceSurface />
      </PressableHighlight>
    </Box>
  );
}
