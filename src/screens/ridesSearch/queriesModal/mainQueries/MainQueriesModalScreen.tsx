import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationModalScreenContainer } from '../NavigationModalScreenContainer';
import { MainQueriesForm } from './MainQueriesForm';

/** Where to search. */
export function MainQueriesModalScreen() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.ridesSearchQueries' });
  return (
    <NavigationModalScreenContainer>
      <Box flex={1} backgroundColor="background">
        <ScreenHeader
          inModal
          showGoBackTouchable
          label={<ScreenHeaderTitle variant="heading2">{t('screenHeaderTitle')}</ScreenHeaderTitle>}
        />
        <MainQueriesForm />
      </Box>
    </NavigationModalScreenContainer>
  );
}
