import type { IdentityProofType, MangopayType } from '../enumerations/documents';
import type { UserRole } from '../enumerations/users';
import type { Company, Ubo, UboFields } from '../records/company';
import type { DeliveryPoint } from '../records/deliveryPoint';
import type { LatestOrderWithNoRating, RideRating } from '../records/rideRating';
import type { AccountDeletionCheck, User, UserChanges } from '../records/user';
import type { PublicProfile } from '../records/userSummary';
import { jsonToFormData, type UploadFilePart } from '../transport/jsonToFormData';
import { defineEndpoints } from '../transport/defineEndpoints';
import { path } from '../transport/path';
import type { PageArguments, RequestOptions } from '../transport/types';

interface DocumentsUpload {
  mangopayType: MangopayType;
  /** The kind of identity document, which is sent only with proofs of identity. */
  identityType?: IdentityProofType;
  role: UserRole;
  assets: UploadFilePart[];
  expiryDate?: Date;
}

interface PasswordChange {
  currentPassword: string;
  password: string;
  passwordConfirmation: string;
}

export const createProfileEndpoints = defineEndpoints(({ get, post, put, patch, remove }) => ({
  getUser: (userId: number, options?: RequestOptions) => get(path`/users/${userId}`, { options }),

  editUser: (payload: UserChanges, options?: RequestOptions) =>
    put<{ data: User }>('/auth', { payload, options }),

  uploadProfileAvatar: (asset: UploadFilePart, options?: RequestOptions) =>
    patch<{ data: User }>('/auth', { payload: jsonToFormData(asset, 'avatar'), options }),

  uploadProfileDocuments: (
    { mangopayType, identityType, role, assets, expiryDate }: DocumentsUpload,
    options?: RequestOptions,
  ) =>
    post(role === 'company_owner' ? '/documents' : '/auth/documents', {
      payload: jsonToFormData(
        {
          mangopay_type: mangopayType,
          ...Object.fromEntries(assets.map((asset, index) => [`attachment${index + 1}`, asset])),
          ...(expiryDate && { expired_at: expiryDate }),
          ...(mangopayType === 'IDENTITY_PROOF' && { document_type: identityType }),
        },
        'document',
      ),
      options,
    }),

  editPassword: (
    { currentPassword, password, passwordConfirmation }: PasswordChange,
    options?: RequestOptions,
  ) =>
    put('/auth/password', {
      payload: { current_password: currentPassword, password, password_confirmation: passwordConfirmation },
      options,
    }),

  getUbos: (companyId: number, options?: RequestOptions) =>
    get<Ubo[]>(path`/companies/${companyId}/ubos`, { options }),

  addUbo: ({ companyId, ubo }: { companyId: number; ubo: UboFields }, options?: RequestOptions) =>
    post<Ubo>(path`/companies/${companyId}/ubos`, { payload: { ubo }, options }),

  editUbo: (
    { companyId, uboId, ubo }: { companyId: number; uboId: number; ubo: UboFields },
    options?: RequestOptions,
  ) => put<Ubo>(path`/companies/${companyId}/ubos/${uboId}`, { payload: ubo, options }),

  deleteUbo: ({ companyId, uboId }: { companyId: number; uboId: number }, options?: RequestOptions) =>
    remove(path`/companies/${companyId}/ubos/${uboId}`, { options }),

  submitUboDeclaration: (
    { companyId, uboDeclarationId }: { companyId: number; uboDeclarationId: number },
    options?: RequestOptions,
  ) => post(path`/companies/${companyId}/ubo_declarations/${uboDeclarationId}/submit`, { options }),

  canDeleteAccount: (userId: number, options?: RequestOptions) =>
    get<AccountDeletionCheck>(path`/users/${userId}/can_delete`, { options }),

  deleteUser: (userId: number, options?: RequestOptions) => remove(path`/users/${userId}`, { options }),

  createDeliveryPoint: (deliveryPoint: Omit<DeliveryPoint, 'id'>, options?: RequestOptions) =>
    post('/delivery_points', { payload: { delivery_point: deliveryPoint }, options }),

  deleteDeliveryPoint: (deliveryPointId: number, options?: RequestOptions) =>
    remove(path`/delivery_points/${deliveryPointId}`, { options }),

  getPaginatedDeliveryPoints: ({ page, perPage }: PageArguments, options?: RequestOptions) =>
    get<{ delivery_points: DeliveryPoint[]; total_count: number }>('/delivery_points', {
      payload: { order: 'updated_at DESC', per_page: perPage, page },
      options,
    }),

  getDeliveryPoint: (deliveryPointId: number, options?: RequestOptions) =>
    get(path`/delivery_points/${deliveryPointId}`, { options }),

  getPublicProfile: (userId: number, options?: RequestOptions) =>
    get<PublicProfile>(path`/users/${userId}/public_profile`, { options }),

  getPaginatedUserRatings: (
    { userId, page, perPage }: PageArguments & { userId: number },
    options?: RequestOptions,
  ) =>
    get<{ ratings: RideRating[]; total_count: number }>(path`/users/${userId}/ratings`, {
      payload: { page, per_page: perPage },
      options,
    }),

  editCompany: (
    { companyId, company }: { companyId: number; company: Partial<Company> },
    options?: RequestOptions,
  ) => put<Company>(path`/companies/${companyId}`, { payload: company, options }),

  uploadCompanyTermsOfService: (
    { companyId, asset }: { companyId: number; asset: UploadFilePart },
    options?: RequestOptions,
  ) =>
    put(path`/companies/${companyId}`, {
      payload: jsonToFormData(asset, 'company[term_of_service]'),
      options,
    }),

  deleteCompanyTermsOfService: (companyId: number, options?: RequestOptions) =>
    put(path`/companies/${companyId}`, {
      payload: { company: { term_of_service_url: null, term_of_service: null } },
      options,
    }),

  getLatestCompletedOrderWithNoRating: (options?: RequestOptions) =>
    get<LatestOrderWithNoRating>('/users/last_completed_order_with_no_rating', { options }),
}));
