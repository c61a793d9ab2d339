import type { Route } from '@/api/records/route';
import { CardHandle, type CardHandleProps } from '@/components/cards/CardHandle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { RefObject } from 'react';
import { RoutesItemModal } from './RoutesItemModal';

interface RoutesItemHandleProps extends Omit<CardHandleProps, 'aria-label' | 'onPress'> {
  route: Route;
  /** For whoever opens the same sheet. */
  routesItemHandleModalRef: RefObject<BottomModalHandle | null>;
  shouldGoBackAfterBreakingChange?: boolean;
}

/** Opens the actions on a saved route. */
export function RoutesItemHandle({
  route,
  routesItemHandleModalRef,
  shouldGoBackAfterBreakingChange,
  ...props
}: RoutesItemHandleProps) {
  const { t } = useTranslation('routes', { keyPrefix: 'routesItem.modal' });
  return (
    <>
      <RoutesItemModal
        ref={routesItemHandleModalRef}
        route={route}
        shouldGoBackAfterBreakingChange={shouldGoBackAfterBreakingChange}
      />
      <CardHandle
        aria-label={t('title')}
        onPress={() => routesItemHandleModalRef.current?.present()}
        {...props}
      />
    </>
  );
}
