import type { BottomModalHandle } from '@/components/sheets/types';
import { useShouldAcceptTermsOfService } from '@/session/useCurrentUser';
import { useEffect, useRef } from 'react';
import { useHasTransitionEnded } from '../../transitionEnd';
import { TermsOfServiceModal } from './TermsOfServiceModal';
import type { PromptProps } from './types';

/** Asks for the acceptance of new terms of service. */
export function TermsOfService(props: PromptProps) {
  const modal = useRef<BottomModalHandle>(null);
  const shouldOpen = useShouldAcceptTermsOfService();
  const hasTransitionEnded = useHasTransitionEnded();

  useEffect(() => {
    if (hasTransitionEnded && shouldOpen) modal.current?.present();
  }, [hasTransitionEnded, shouldOpen]);

  return <TermsOfServiceModal ref={modal} {...props} />;
}
