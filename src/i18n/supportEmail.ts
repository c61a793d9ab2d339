import { configuration } from '@/platform/configuration';

/** The address that texts tell users to write to, about claims for example. */
export const SUPPORT_EMAIL = String(configuration.settings.supportEmail);
