import { applicationStore } from '@/core/applicationStore';
import { configuration } from '@/platform/configuration';
import { device } from '@/platform/device';
import { operatingSystem } from '@/platform/system';
import { transformSecretsToHeaders } from './secrets';
import { presentHeaders } from './transport/presentHeaders';
import type { HeaderRecord } from './transport/types';

/** The sign-in pages of other providers take these too, as query values. */
export const mobileRelatedHeaders = presentHeaders({
  device: 'mobile',
  'run-time-version': configuration.runtimeVersion,
  'mobile-app-version': configuration.version,
  'mobile-os': operatingSystem,
});

const { secrets } = applicationStore.getState();

/** What goes with every request from the first one on. */
export const baseHeaders: HeaderRecord = {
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
