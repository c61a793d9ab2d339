import type { Route } from '@/api/records/route';
import { CardHandle, type CardHandleProps } from '@/components/cards/CardHandle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { RefObject } from 'react';
import { RoutesItemModal } from './RoutesItemModal';

interface RoutesItemHandleProps extends Omit<CardHandleProps, 'aria-label' | 'onPress'> {
  route: Route;
  /** The caller can open the same sheet by this ref. */
  routesItemHandleModalRef: RefObject<BottomModalHandle | null>;
  shouldGoBackAfterBreakingChange?: boolean;
}

/** A button that opens the actions of a saved route. */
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
