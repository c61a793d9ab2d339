/** The address that texts tell users to write to. */
export const SUPPORT_EMAIL = 'support@velmaro.fr';
