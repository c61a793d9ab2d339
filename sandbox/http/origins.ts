const LOOPBACK_NAMES = ['localhost', '127.0.0.1', '[::1]'];
/** The address under which an Android emulator reaches the machine that it runs on. */
const EMULATOR_HOST = '10.0.2.2';

export interface OriginRules {
  isHostAllowed(host: string | undefined): boolean;
  isOriginAllowed(origin: string, host: string | undefined): boolean;
}

/** Allows only known hosts and origins, so that other web pages in the same browser cannot call the sandbox. */
export function createOriginRules({
  host,
  appOrigins,
}: {
  host?: string;
  appOrigins: string[];
}): OriginRules {
  const hosts = [...LOOPBACK_NAMES, EMULATOR_HOST, ...(host ? [host] : [])];
  return {
    // `canParse` refuses ports above 65535, from which `createExchange` could not build a URL.
    isHostAllowed: (value = '') =>
      hosts.includes(value.replace(/:\d+$/, '').toLowerCase()) && URL.canParse(`http://${value}`),
    isOriginAllowed: (origin, requestHost) => {
      if (appOrigins.includes(origin)) return true;
      const match = /^https?:\/\/([^/]+)$/.exec(origin);
      const originHost = match?.[1]?.toLowerCase() ?? '';
      return (
        originHost !== '' &&
        (LOOPBACK_NAMES.includes(originHost.replace(/:\d+$/, '')) || originHost === requestHost)
      );
    },
  };
}

export function isLoopbackAddress(address: string | undefined): boolean {
  return address === '::1' || /^(::ffff:)?127\./.test(address ?? '');
}
