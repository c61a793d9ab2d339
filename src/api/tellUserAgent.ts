import { readUserAgent } from '@/platform/device';
import { apiClient } from './apiClient';

/** Completes the headers that describe the device, where its web engine was not to be asked at start. */
export async function tellUserAgent(): Promise<void> {
  const userAgent = await readUserAgent();
  const { getHeaders, setHeaders } = apiClient.instance;
  setHeaders({ ...getHeaders(), 'x-original-user-agent': userAgent });
}
