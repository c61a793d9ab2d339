type FetchResource = Parameters<typeof fetch>[0];
type FetchOptions = Parameters<typeof fetch>[1];

export type Monitor = (response: Response) => void;
export type RequestTransform = (
  resource: FetchResource,
  options: FetchOptions,
) => { newResource: FetchResource; newConfig: FetchOptions };

/** Shows every response of the process, whoever asked for it, to the monitor. Lasts until the process ends. */
export function addMonitor(monitor: Monitor): void {
  if (typeof window === 'undefined') throw new Error('Can not monitor requests outside of the browser');

  const previousFetch = window.fetch;
  window.fetch = async (resource: FetchResource, options?: FetchOptions) => {
    const response = await previousFetch(resource, options);
    monitor(response);
    return response;
  };
}

/** Lets every request of the process be changed before it leaves. Lasts until the process ends. */
export function addRequestTransform(transform: RequestTransform): void {
  if (typeof window === 'undefined') throw new Error('Can not transform requests outside of the browser');

  const previousFetch = window.fetch;
  window.fetch = async (resource: FetchResource, options?: FetchOptions) => {
    const { newResource, newConfig } = transform(resource, options);
    return previousFetch(newResource, newConfig);
  };
}
