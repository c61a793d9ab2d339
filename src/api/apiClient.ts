import { applicationStore } from '@/core/applicationStore';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { configuration } from '@/platform/configuration';
import { device, readUserAgent } from '@/platform/device';
import { operatingSystem } from '@/platform/system';
import { createApiClient } from './createApiClient';
import { transformSecretsToHeaders } from './secrets';
import { presentHeaders } from './transport/headers';
import type { HeaderRecord } from './transport/types';

/** The headers that describe the device and the app. Sign-in pages of other services get them as query values. */
export const mobileRelatedHeaders = presentHeaders({
  device: 'mobile',
  'run-time-version': configuration.runtimeVersion,
  'mobile-app-version': configuration.version,
  'mobile-os': operatingSystem,
});

const { secrets } = applicationStore.getState();

/** Headers of every request, from the first one on. */
const baseHeaders: HeaderRecord = {
  'x-original-java-enabled': 'false',
  'x-original-language': device.locale.replace(/-.*/, ''),
  'x-original-screen-height': String(device.window.height),
  'x-original-screen-width': String(device.window.width),
  'x-original-time-zone-offset': String(device.timeZoneOffset),
  'x-original-user-agent': device.userAgent,
  'x-original-javascript-enabled': 'true',
  'x-original-color-depth': '24',
  'cloudflare-max-age': '86000',
  ...mobileRelatedHeaders,
  ...(secrets ? transformSecretsToHeaders(secrets) : {}),
};

/** The client for the marketplace's server. */
export const apiClient = createApiClient({
  baseURL: ENVIRONMENT_VARIABLES.apiUrl,
  baseOptions: { headers: baseHeaders },
});

/** Completes the user agent in the headers, which iOS cannot read at start without a delay. */
export async function completeUserAgent(): Promise<void> {
  const userAgent = await readUserAgent();
  const { getHeaders, setHeaders } = apiClient.instance;
  setHeaders({ ...getHeaders(), 'x-original-user-agent': userAgent });
}
