import { useState } from 'react';
import { RateLatestCompletedRide } from './RateLatestCompletedRide';
import { SelectCustomerRole } from './SelectCustomerRole';
import { TermsOfService } from './TermsOfService';

type Prompt = 'terms' | 'customerRole' | 'rating';

/** What a user is asked before going on. While one question is open, the others are not even there. */
export function Prompts() {
  const [openPrompt, setOpenPrompt] = useState<Prompt>();
  const isFreeFor = (prompt: Prompt) => openPrompt === undefined || openPrompt === prompt;
  const watch = (prompt: Prompt) => ({
    onPresent: () => setOpenPrompt(prompt),
    onDismiss: () => setOpenPrompt(undefined),
  });

  return (
    <>
      {isFreeFor('terms') && <TermsOfService {...watch('terms')} />}
      {isFreeFor('customerRole') && <SelectCustomerRole {...watch('customerRole')} />}
      {isFreeFor('rating') && <RateLatestCompletedRide {...watch('rating')} />}
    </>
  );
}
