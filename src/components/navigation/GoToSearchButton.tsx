import type { TabRoutes } from '@/app/routes';
import { useTranslation } from '@/i18n/useTranslation';
import SearchIcon from '@assets/icons/search.svg';
import { Button, type ButtonProps } from '../buttons/Button';
import { useGoToTab, type NavigationAction } from './useGoToTab';

interface GoToSearchButtonProps extends ButtonProps {
  /** The criteria, filters or quick filter of the search. */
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
      // The search screen starts a new search when `params` is a new object: copy it, so that each press starts one.
      onPress={() => goToTab({ screen: 'RidesSearch', params: params && { ...params } })}
      {...props}
    >
      {children || t('label')}
    </Button>
  );
}
