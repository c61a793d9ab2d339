import { isUnderWay } from '../rules/bookings';
import { countConversationsAwaiting } from '../rules/conversations';
import { getParties } from '../rules/parties';
import { getRatingSummary } from '../rules/ratings';
import { getEarnings } from '../rules/wallet';
import type { OfferRecord, UserRecord } from '../store/records';
import { viewCompany, viewDocument } from './companies';
import { viewFile, type Viewer } from './viewer';

/**
 * A user as the viewer may see them. Full name and phone number are included in the viewer's own record, and in that of
 * the other party of `offer` while its delivery is in progress.
 */
export function viewUserSummary(viewer: Viewer, user: UserRecord, offer?: OfferRecord) {
  const isKnown =
    user.id === viewer.user.id ||
    (offer &&
      isUnderWay(viewer.store, offer) &&
      [user.id, viewer.user.id].every((id) => getParties(viewer.store, offer).includes(id)));
  return {
    id: user.id,
    role: user.role,
    nickname: user.lastname ? `${user.firstname} ${user.lastname.charAt(0)}.` : user.firstname,
    firstname: user.firstname,
    business_name: user.business_name,
    api_application: user.api_application && { name: user.api_application.name },
    avatar_key: viewFile(viewer, user.avatar),
    banned_at: user.banned_at,
    ...getRatingSummary(viewer.store, user.id),
    last_sign_in_at: user.last_sign_in_at,
    ...(isKnown && {
      lastname: user.lastname,
      full_name: `${user.firstname} ${user.lastname}`.trim(),
      phone: user.phone,
    }),
  };
}

/** The signed-in user's own record, with private data. */
export function viewOwnUser(viewer: Viewer) {
  const { store } = viewer;
  const user = store.users.require(viewer.user.id);
  const company = store.companies.get(user.company_id);
  const rides = store.rides.filter((ride) => ride.owner_id === user.id);
  return {
    ...viewUserSummary(viewer, user),
    email: user.email,
    phone_verified: user.phone_verified,
    sign_up_finished: user.sign_up_finished,
    provider: user.provider,
    customer_role: user.customer_role,
    gender: user.gender,
    birthdate: user.birthdate,
    nationality: user.nationality,
    notification_newsletter: user.notification_newsletter,
    accepted_cgu_version: user.accepted_cgu_version,
    current_cgu_version: store.settings.current_cgu_version,
    referral_code: user.referral_code,
    identity_validated: user.identity_validated,
    kyc_validated: user.kyc_validated,
    documents: store.documents.filter((document) => document.user_id === user.id).map(viewDocument),
    company_id: user.company_id,
    company: company ? viewCompany(company) : null,
    bank_account_id: user.bank_account_id,
    bank_account_owner: user.bank_account_owner,
    bank_account_number: user.bank_account_number,
    address1: user.address1,
    address2: user.address2,
    city: user.city,
    postal_code: user.postal_code,
    wallet_iban: user.wallet_iban,
    wallet_bic: user.wallet_bic,
    balance: user.balance,
    ...getEarnings(store, user.id),
    unread_or_action_needed_conversation_count: countConversationsAwaiting(store, user.id),
    avatar: viewFile(viewer, user.avatar),
    standard_rides_created: rides.filter((ride) => !ride.is_automatic).length,
    prepaid_rides_created: rides.filter((ride) => ride.is_automatic).length,
    routes_created: store.routes.filter((route) => route.user_id === user.id).length,
    offers_created: store.offers.filter((offer) => offer.user_id === user.id).length,
    created_at: user.created_at,
    updated_at: user.updated_at,
    last_activity_at: user.last_activity_at,
  };
}

export function viewPublicProfile(viewer: Viewer, user: UserRecord) {
  const { store } = viewer;
  return {
    user: {
      ...viewUserSummary(viewer, user),
      phone_verified: user.phone_verified,
      email_verified: user.removed_at === null,
      identity_validated: user.identity_validated,
    },
    completed_rides_count: store.rides.filter(
      ({ owner_id, state }) => owner_id === user.id && state === 'completed',
    ).length,
    completed_offers_count: store.offers.filter(
      ({ user_id, state }) => user_id === user.id && state === 'completed',
    ).length,
  };
}
