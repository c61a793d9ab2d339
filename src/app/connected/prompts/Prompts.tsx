import { useShouldAcceptTermsOfService, useShouldSelectCustomerRole } from '@/session/useCurrentUser';
import { useState } from 'react';
import { RateLatestCompletedRide } from './RateLatestCompletedRide';
import { SelectCustomerRole } from './SelectCustomerRole';
import { TermsOfService } from './TermsOfService';

type Prompt = 'terms' | 'customerRole' | 'rating';

/** The sheets that open by themselves: new terms, role, review. While one is open, the others are unmounted. */
export function Prompts() {
  const [openPrompt, setOpenPrompt] = useState<Prompt>();
  const isPending = {
    terms: useShouldAcceptTermsOfService(),
    customerRole: useShouldSelectCustomerRole(),
    // `RateLatestCompletedRide` itself finds out whether there is a delivery to review.
    rating: true,
  };
  // An answered prompt stays mounted until its sheet has closed.
  const isThere = (prompt: Prompt) => (openPrompt ? openPrompt === prompt : isPending[prompt]);
  const watch = (prompt: Prompt) => ({
    onPresent: () => setOpenPrompt(prompt),
    onDismiss: () => setOpenPrompt(undefined),
  });

  return (
    <>
      {isThere('terms') && <TermsOfService {...watch('terms')} />}
      {isThere('customerRole') && <SelectCustomerRole {...watch('customerRole')} />}
      {isThere('rating') && <RateLatestCompletedRide {...watch('rating')} />}
    </>
  );
}
