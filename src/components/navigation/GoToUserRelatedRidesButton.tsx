import type { TabRoutes } from '@/app/routes';
import { useTranslation } from '@/i18n/useTranslation';
import { useUserRelationToSearchableRides } from '@/session/userRelation';
import { Button, type ButtonProps } from '../buttons/Button';
import { useGoToTab } from './useGoToTab';

type GoToUserRelatedRidesButtonProps = Omit<ButtonProps, 'onPress'> &
  Pick<NonNullable<TabRoutes['UserRelatedRides']>, 'selectedFilters'>;

/** Opens the tab with the user's own rides or deliveries. */
export function GoToUserRelatedRidesButton({
  selectedFilters,
  children,
  ...props
}: GoToUserRelatedRidesButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToUserRelatedRidesButton' });
  const relation = useUserRelationToSearchableRides();
  const goToTab = useGoToTab();
  return (
    <Button {...props} onPress={() => goToTab({ screen: 'UserRelatedRides', params: { selectedFilters } })}>
      {children || t(relation)}
    </Button>
  );
}
