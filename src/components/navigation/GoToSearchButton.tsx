import type { TabRoutes } from '@/app/routes';
import { useTranslation } from '@/i18n/useTranslation';
import SearchIcon from '@assets/icons/search.svg';
import { Button, type ButtonProps } from '../buttons/Button';
import { useGoToTab, type NavigationAction } from './useGoToTab';

interface GoToSearchButtonProps extends ButtonProps {
  /** Criteria, filters or a quick filter to search with. */
  params?: TabRoutes['RidesSearch'];
  showIcon?: boolean;
  navigationAction?: NavigationAction;
}

export function GoToSearchButton({
  params,
  showIcon = false,
  navigationAction,
  children,
  ...props
}: GoToSearchButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToSearchButton' });
  const goToTab = useGoToTab(navigationAction);

  return (
    <Button
      variant="contained"
      startIcon={showIcon ? SearchIcon : undefined}
      // The search begins anew for each new record, so also when the button is pressed again.
      onPress={() => goToTab({ screen: 'RidesSearch', params: params && { ...params } })}
      {...props}
    >
      {children || t('label')}
    </Button>
  );
}
