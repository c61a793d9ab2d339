import { PUBLIC_SITE_URL } from '@/core/settings';

/** The insurer's documents with the conditions of the free insurance and of the paid one. */
export const FREE_INSURANCE_CONDITIONS_URL = `${PUBLIC_SITE_URL}/static/docs/notice_information_VELMARO_AC.pdf`;
export const PAID_INSURANCE_CONDITIONS_URL = `${PUBLIC_SITE_URL}/static/docs/notice_information_VELMARO_AO.pdf`;
