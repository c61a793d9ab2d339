import { useShouldAcceptTermsOfService, useShouldSelectCustomerRole } from '@/session/useCurrentUser';
import { useState } from 'react';
import { RateLatestCompletedRide } from './RateLatestCompletedRide';
import { SelectCustomerRole } from './SelectCustomerRole';
import { TermsOfService } from './TermsOfService';

type Prompt = 'terms' | 'customerRole' | 'rating';

/** What a user is asked before going on. Only the question that is open, or about to be, is there at all. */
export function Prompts() {
  const [openPrompt, setOpenPrompt] = useState<Prompt>();
  const isPending = {
    terms: useShouldAcceptTermsOfService(),
    customerRole: useShouldSelectCustomerRole(),
    // Knows itself whether there is a delivery to rate.
    rating: true,
  };
  // An answered question stays until its sheet has closed.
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
