import { PUBLIC_SITE_URL } from '@/core/settings';

/** What the insurer's notices say: of the insurance that comes with every delivery, and of the one that is paid for. */
export const FREE_INSURANCE_CONDITIONS_URL = `${PUBLIC_SITE_URL}/static/docs/notice_information_VELMARO_AC.pdf`;
export const PAID_INSURANCE_CONDITIONS_URL = `${PUBLIC_SITE_URL}/static/docs/notice_information_VELMARO_AO.pdf`;
