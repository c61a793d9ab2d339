import type { User } from '@/api/records/user';

/** Returns what analytics and error reports contain about the user. */
export function getUserProperties(user: User | null) {
  return {
    userRole: user?.role ?? null,
    accountCreatedAt: getMonthAndYear(user?.created_at),
    standardRidesCreated: toText(user?.standard_rides_created),
    prepaidRidesCreated: toText(user?.prepaid_rides_created),
    routesCreated: toText(user?.routes_created),
    offersCreated: toText(user?.offers_created),
  };
}

function toText(count: number | undefined): string | null {
  return count === undefined ? null : String(count);
}

/** The analytics service counts months from 0. */
function getMonthAndYear(moment: string | undefined): string | null {
  if (!moment) return null;
  const date = new Date(moment);
  return `${date.getMonth()}/${date.getFullYear()}`;
}
