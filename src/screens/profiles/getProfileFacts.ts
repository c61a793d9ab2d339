import type { PublicProfile } from '@/api/records/userSummary';
import type { Key } from '@/i18n/types';

interface ProfileFact {
  label: Key<'profile', 'publicProfile.infos.labels'>;
  count?: number;
  isVerified: boolean;
}

/** Verified contact details and completed rides, in the order of display. */
export function getProfileFacts({
  user,
  completed_offers_count: offersCount,
  completed_rides_count: ridesCount,
}: PublicProfile): ProfileFact[] {
  const facts: (ProfileFact | false)[] = [
    { label: user.phone_verified ? 'phoneVerified' : 'phoneToVerify', isVerified: user.phone_verified },
    { label: user.email_verified ? 'emailVerified' : 'emailToVerify', isVerified: user.email_verified },
    user.identity_validated && { label: 'identityValidated', isVerified: true },
    // Show counts only once the user has a rating.
    user.rate != null && offersCount > 0 && { label: 'offersDone', count: offersCount, isVerified: true },
    user.rate != null && ridesCount > 0 && { label: 'ridesDone', count: ridesCount, isVerified: true },
  ];
  return facts.filter((fact) => fact !== false);
}
