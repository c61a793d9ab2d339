import { applicationStore } from '@/core/applicationStore';
import { readJson } from '@/core/readJson';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { storage } from '@/core/storage';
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

const USER_AGENT_KEY = 'user-agent';
const WEEK = 7 * 24 * 60 * 60 * 1000;

const keptUserAgent = readJson(USER_AGENT_KEY, { text: 'unknown', readAt: 0 });

const { secrets } = applicationStore.getState();

/** Headers of every request, from the first one on. */
const baseHeaders: HeaderRecord = {
  'x-original-java-enabled': 'false',
  'x-original-language': device.locale.replace(/-.*/, ''),
  'x-original-screen-height': String(device.window.height),
  'x-original-screen-width': String(device.window.width),
  'x-original-time-zone-offset': String(device.timeZoneOffset),
  'x-original-user-agent': keptUserAgent.text,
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

/**
 * Completes the user agent in the headers. Call this after the first screen has rendered: reading the user agent is slow,
 * and therefore done once a week.
 */
export async function completeUserAgent(): Promise<void> {
  if (Date.now() < keptUserAgent.readAt + WEEK) return;
  const text = await readUserAgent();
  storage.set(USER_AGENT_KEY, JSON.stringify({ text, readAt: Date.now() }));
  const { getHeaders, setHeaders } = apiClient.instance;
  setHeaders({ ...getHeaders(), 'x-original-user-agent': text });
}
