import { configuration } from '@/platform/configuration';

/** The address to which users can write, for example about claims. */
export const SUPPORT_EMAIL = String(configuration.settings.supportEmail);
