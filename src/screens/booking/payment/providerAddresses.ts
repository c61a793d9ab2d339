import { ENVIRONMENT_VARIABLES } from '@/core/settings';

const LOOPBACK_HOSTS = ['localhost', '127.0.0.1', '[::1]'];

/** The host to which the payment provider's library sends the card. */
const CARD_VAULT = /(^|\.)payline\.com$/;

interface Surroundings {
  env: string;
  mangoPayBaseUrl: string;
}

/** Payment pages must use https, except those of this machine during development. */
export function isPaymentPageAddress(
  address: string,
  { env }: Pick<Surroundings, 'env'> = ENVIRONMENT_VARIABLES,
): boolean {
  const { protocol, hostname } = readAddress(address);
  if (protocol === 'https:') return true;
  return protocol === 'http:' && env === 'development' && LOOPBACK_HOSTS.includes(hostname);
}

/** Whether card data may be sent to an address: only to that of the payment provider named in the settings. */
export function isCardDataAddress(
  address: string,
  surroundings: Surroundings = ENVIRONMENT_VARIABLES,
): boolean {
  const { hostname, host } = readAddress(address);
  const isProvider = host === readAddress(surroundings.mangoPayBaseUrl).host || CARD_VAULT.test(hostname);
  return isProvider && isPaymentPageAddress(address, surroundings);
}

function readAddress(address: string): Pick<URL, 'protocol' | 'hostname' | 'host'> {
  try {
    return new URL(address);
  } catch {
    return { protocol: '', hostname: '', host: '' };
  }
}
