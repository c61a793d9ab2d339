import type { BottomModalHandle } from '@/components/sheets/types';
import { useShouldAcceptTermsOfService, useShouldSelectCustomerRole } from '@/session/useCurrentUser';
import { useEffect, useRef } from 'react';
import { useHasTransitionEnded } from '../../transitionEnd';
import { SelectCustomerRoleModal } from './SelectCustomerRoleModal';
import type { PromptProps } from './types';

/** Asks customers whether they send or carry, once the terms are settled. */
export function SelectCustomerRole(props: PromptProps) {
  const modal = useRef<BottomModalHandle>(null);
  const hasTransitionEnded = useHasTransitionEnded();
  const areTermsPending = useShouldAcceptTermsOfService();
  const shouldSelectRole = useShouldSelectCustomerRole();

  useEffect(() => {
    if (hasTransitionEnded && !areTermsPending && shouldSelectRole) modal.current?.present();
  }, [hasTransitionEnded, areTermsPending, shouldSelectRole]);

  return <SelectCustomerRoleModal ref={modal} {...props} />;
}
