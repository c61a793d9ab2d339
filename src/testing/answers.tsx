import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { queryClient } from '@/queries/queryClient';

/** Returns the body of the answer to a request such as "GET /rides/7?page=1", or a status that refuses it. */
export type Answer = (request: string) => object | number | Promise<object>;

const platformFetch = globalThis.fetch;

/** Replaces the network for the app's real client and cache. Returns a list to which each request is added. */
export function answerWith(answer: Answer): string[] {
  const requests: string[] = [];
  globalThis.fetch = async (address, options) => {
    const request = `${options?.method} ${String(address).replace(/^https?:\/\/[^/]+\/api\/v1/, '')}`;
    requests.push(request);
    const result = await answer(request);
    const status = typeof result === 'number' ? result : 200;
    const body = { url: String(address), headers: new Headers(), json: async () => result };
    return { ok: status === 200, status, ...body } as Response;
  };
  return requests;
}

afterEach(() => {
  queryClient.clear();
  globalThis.fetch = platformFetch;
});

export const WithCache = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

export function renderRead<Result, Props>(read: (props: Props) => Result, initialProps?: Props) {
  return renderHook(read, { wrapper: WithCache, initialProps });
}
