import type { OfferState } from '../../src/api/enumerations/offers';
import type { PaymentMethod, PaymentStatus, TransactionType } from '../../src/api/enumerations/payments';

/**
 * The marketplace's records. Fields have the API's names where the meaning is the same; `views` decides who gets which
 * fields. Money is in cents, date-times are ISO 8601 texts, days "yyyy-MM-dd" in French time.
 */

export type UserRole = 'customer' | 'shop_owner' | 'company_owner' | 'developer';
export type Provider = 'email' | 'google_oauth2' | 'facebook' | 'apple';

export interface UserRecord {
  id: number;
  email: string;
  /** A new e-mail address that the user has not confirmed yet. */
  awaiting_email: string | null;
  password_hash: string | null;
  provider: Provider;
  role: UserRole;
  customer_role: 'sender' | 'rider' | null;
  api_application: { id: number; name: string } | null;
  gender: 'M' | 'F' | null;
  firstname: string;
  lastname: string;
  birthdate: string | null;
  nationality: string | null;
  business_name: string | null;
  phone: string | null;
  phone_verified: boolean;
  sign_up_finished: boolean;
  notification_newsletter: boolean;
  accepted_cgu_version: string | null;
  referral_code: string;
  referred_by_code: string | null;
  identity_validated: boolean;
  kyc_validated: boolean;
  company_id: number | null;
  bank_account_id: number | null;
  bank_account_owner: string | null;
  bank_account_number: string | null;
  address1: string | null;
  address2: string | null;
  postal_code: string | null;
  city: string | null;
  wallet_iban: string | null;
  wallet_bic: string | null;
  balance: number;
  /** Path of a picture on this server. */
  avatar: string | null;
  push_tokens: string[];
  banned_at: string | null;
  removed_at: string | null;
  last_sign_in_at: string;
  last_activity_at: string;
  created_at: string;
  updated_at: string;
}

export interface SessionRecord {
  client: string;
  token: string;
  /** The user's e-mail address at sign-in. It stays the same if the user changes the address. */
  uid: string;
  user_id: number;
  /**
   * When the session ends, in milliseconds of real time: tests can move the marketplace's clock without ending
   * sessions.
   */
  expires_at: number;
  revoked: boolean;
}

export interface TextMessageRecord {
  id: number;
  user_id: number;
  phone: string;
  code: string;
  wrong_tries: number;
  created_at: string;
}

export interface CompanyRecord {
  id: number;
  title: string;
  legal_status: 'business' | 'soletrader';
  siret: string | null;
  address1: string | null;
  address2: string | null;
  postal_code: string | null;
  city: string | null;
  subject_to_vat: boolean;
  vat_number: string | null;
  kyc_validated: boolean;
  /** Path of the company's own terms on this server. */
  term_of_service_url: string | null;
  declaration: DeclarationRecord | null;
}

export interface DeclarationRecord {
  id: number;
  state: 'new' | 'asked' | 'validated' | 'refused' | 'incompleted';
}

export interface UboRecord {
  id: number;
  company_id: number;
  firstname: string;
  lastname: string;
  address1: string;
  postal_code: string;
  city: string;
  country: string;
  birthdate: string;
  birthplace_city: string;
  birthplace_country: string;
  nationality: string;
}

export type DocumentType =
  'IDENTITY_PROOF' | 'ARTICLES_OF_ASSOCIATION' | 'REGISTRATION_PROOF' | 'DRIVING_LICENCE' | 'PRO_INSURANCE';
export type DocumentState = 'new' | 'created' | 'asked' | 'succeeded' | 'failed' | 'expired' | 'invalidated';

export interface DocumentRecord {
  id: number;
  user_id: number;
  mangopay_type: DocumentType;
  document_type: string | null;
  expired_at: string | null;
  /** Paths of the uploaded files. */
  attachments: string[];
  state: DocumentState;
  deny_reason: string | null;
  deny_reason_content: string | null;
}

export interface GeoPoint {
  street_number: string;
  street_name: string;
  postal_code: string;
  city: string;
  department: string;
  region: string;
  country_name: string;
  country_alpha2: string;
  lat: number;
  lng: number;
}

export interface DeliveryPointRecord {
  id: number;
  user_id: number;
  title: string;
  phone: string | null;
  email: string | null;
  extra_information: string | null;
  geo_point: GeoPoint;
  updated_at: string;
}

export interface CreditCardRecord {
  id: number;
  user_id: number;
  state: 'created' | 'validated';
  hidden_card_number: string;
  expiration_date: string;
  mangopay_card_id: string;
}

export type RideState =
  | 'api_pending'
  | 'standby'
  | 'moderated'
  | 'published'
  | 'waiting_for_payment'
  | 'in_progress'
  | 'completed'
  | 'expired'
  | 'removed';
export type DeliveryState = 'waiting_for_pick_up' | 'to_pick_up' | 'picked_up' | 'to_deliver';

/** The events that the tracking page of a prepaid ride shows. */
export type RideEvent = 'published' | 'republished' | 'in_progress' | 'picked_up' | 'completed' | 'removed';

/** Departure or arrival of a ride. */
export interface RidePlace {
  /** The full place name, for the owner only. */
  address: string;
  street_name: string;
  city: string;
  postal_code: string;
  country: string;
  lat: number | null;
  lng: number | null;
  delivery_point_id: number | null;
  is_flexible: boolean;
  need_help: boolean;
  need_help_floor: number | null;
  need_help_elevator: boolean;
  need_help_furniture_lift: boolean;
}

export interface PhotoRecord {
  id: number;
  /** Path of the picture on this server. */
  path: string;
}

export interface RideObjectRecord {
  id: number;
  qty: number;
  title: string;
  format: 's' | 'm' | 'l' | 'xl' | 'xxl' | 'xxxl' | null;
  length: number | null;
  width: number | null;
  height: number | null;
  weight: 'less_than_5_kg' | 'between_5_and_30_kg' | 'between_30_and_100_kg' | 'more_than_100_kg' | null;
  exact_weight: number | null;
  photos: PhotoRecord[];
}

export interface OfferSlot {
  date: string;
  slot: 'morning' | 'afternoon' | 'evening' | 'all_day' | null;
  start_time: string | null;
  end_time: string | null;
}

export interface HandlingOption {
  title: 'handling_0' | 'handling_1' | 'handling_2';
  applicable_on_pickup: boolean;
  applicable_on_delivery: boolean;
}

export interface DeliveryAddress {
  address: string;
  street_name: string;
  postal_code: string;
  city: string;
  country: string;
  contact_name: string;
  contact_phone: string;
  extra_information: string | null;
  lat: number | null;
  lng: number | null;
  delivery_point_id: number | null;
}

export interface InsuredPerson {
  firstname: string;
  lastname: string;
  birthdate: string;
  address: string;
  postal_code: string;
  city: string;
  country: string;
}

export interface DeliveryInformation {
  from: DeliveryAddress | null;
  to: DeliveryAddress | null;
  insurance: InsuredPerson | null;
}

export interface RideRecord {
  id: number;
  owner_id: number;
  slug: string;
  title: string;
  state: RideState;
  environment: 'objects' | 'relocation' | 'vehicule';
  is_automatic: boolean;
  is_passenger: boolean;
  owner_status: 'sender' | 'recipient';
  api_application: { id: number; name: string } | null;
  from: RidePlace;
  to: RidePlace;
  /** First and last day of the pickup window. */
  from_pickup_day: string;
  to_pickup_day: string;
  /** What the owner pays, and below it the carrier's share. */
  price: number;
  rider_price: number;
  price_formula: 'economic' | 'standard' | 'all_included' | null;
  volume: number;
  /** Whether the owner describes a move by a list of objects instead of a volume. */
  has_inventory: boolean;
  volume_only_for_pro: boolean;
  has_heavy_objects: boolean;
  objects: RideObjectRecord[];
  photos: PhotoRecord[];
  rider_extra_information: string | null;
  delivery_options: HandlingOption[];
  seller_availabilities: OfferSlot[] | null;
  buyer_availabilities: OfferSlot[] | null;
  seller_tracking: string | null;
  buyer_tracking: string | null;
  history: { event_name: RideEvent; event_date: string }[];
  /** The number of offers that are only counted and have no records. */
  unlisted_offers_count: number;
  waiting_for_payment_offer_id: number | null;
  accepted_offer_id: number | null;
  delivery_state: DeliveryState | null;
  delivery_confirmation_code: string | null;
  delivery_information: DeliveryInformation | null;
  /** Money paid for an earlier booking and kept since the ride went back online. */
  price_on_wallet: number;
  completed_at: string | null;
  created_at: string;
}

export interface CancellationRecord {
  id: number;
  state: 'waiting_moderation' | 'validated' | null;
  creator_id: number;
  reason: string;
  republish_ride: boolean;
  delete_ride: boolean;
  is_late: boolean;
  waiting_validation_at: string;
  ride_owner_refund_amount: number;
  ride_owner_refund_fees: number;
  rider_compensation_amount: number;
  rider_compensation_fees: number;
}

/** The amounts of a checkout. They no longer change once a payment has started. */
export interface CheckoutAmounts {
  insurance_price: number;
  coupon_value: number;
  /** Money kept from an earlier booking of this ride. */
  price_on_wallet: number;
  wallet_amount_used: number;
  price_to_pay: number;
  checkout_price_to_refund: number;
}

export interface OfferRecord {
  id: number;
  ride_id: number;
  user_id: number;
  state: OfferState;
  price: number;
  rider_price: number;
  insurance_id: number | null;
  coupon: { id: number; code: string; value: number } | null;
  booked_amounts: CheckoutAmounts | null;
  pickup_slot: OfferSlot | null;
  deposit_slot: OfferSlot | null;
  cancellation: CancellationRecord | null;
  /** The state before another offer was booked. It is restored if the ride is republished. */
  state_before_booking: OfferState | null;
  created_at: string;
}

export interface ProposalRecord {
  id: number;
  offer_id: number;
  /** The id of the person who proposes the price. */
  owner_id: number;
  state: 'created' | 'accepted' | 'rejected' | 'cancelled';
  price: number;
  rider_price: number;
  is_read: boolean;
  created_at: string;
}

export interface ConversationRecord {
  id: number;
  offer_id: number;
  trashed_by: number[];
  last_activity_at: string;
  created_at: string;
}

export interface MessageRecord {
  id: number;
  conversation_id: number;
  /** The id of the user who wrote the message; null for messages of the marketplace itself. */
  author_id: number | null;
  message: string;
  read_by: number[];
  created_at: string;
}

export interface RatingRecord {
  id: number;
  ride_id: number;
  evaluator_id: number;
  user_id: number;
  rating: number;
  comment: string;
  created_at: string;
}

export interface Waypoint {
  id: number;
  title: string;
  lat: number;
  lng: number;
  position: number;
}

export interface RouteRecord {
  id: number;
  user_id: number;
  state: 'active' | 'on_hold' | 'expired' | 'deleted';
  kind: 'recurring' | 'ponctual';
  waypoints: Waypoint[];
  ray: number;
  vehicule_type: string | null;
  volume: number | null;
  min_price: number;
  date_outward_path: string | null;
  date_return_path: string | null;
  outward_path_weekdays: number[];
  return_path_weekdays: number[];
  created_at: string;
}

export interface TransactionRecord {
  id: number;
  /** The user who sees the transaction. A transfer between two users has a record for each. */
  user_id: number;
  type: TransactionType;
  amount: number;
  price_rider: number | null;
  from_id: number | null;
  to_id: number | null;
  payment_method_code: PaymentMethod | null;
  ride_id: number | null;
  offer_id: number | null;
  created_at: string;
}

/** A page of the payment provider on which the payer has to answer. */
export interface ProviderPageRecord {
  kind: 'bank' | 'instalments';
  /** The secret part of the page's URL. */
  key: string;
  confirmed_url: string;
  refused_url: string;
  /** How often the page has called the sandbox, which it does every two seconds while it is open. */
  calls: number;
}

/** An attempt to pay for an offer. Its pay-ins, such as wallet and card, succeed or fail together. */
export interface ChargeRecord {
  id: number;
  user_id: number;
  offer_id: number;
  /** What the payer agrees to. The offer takes these amounts over once the payer has answered. */
  amounts: CheckoutAmounts;
  status: PaymentStatus;
  /** The provider's decision. `status` takes it over a moment later. */
  outcome: Exclude<PaymentStatus, 'created'> | null;
  page: ProviderPageRecord | null;
  /** A saved card that this charge validates. */
  card_id: number | null;
}

export interface PayInRecord {
  id: number;
  charge_id: number;
  payment_method_code: PaymentMethod;
  amount: number;
}

/** The registration of a card with the payment provider, valid for one payment. */
export interface CardRegistrationRecord {
  id: number;
  user_id: number;
  access_key: string;
  preregistration_data: string;
  /** The provider's token for the card; null until the card is registered. */
  registration_data: string | null;
  hidden_card_number: string;
  expiration_date: string;
}

export interface StoredFile {
  type: string;
  data: Buffer;
}
