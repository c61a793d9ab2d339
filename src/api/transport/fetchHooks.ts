type FetchResource = Parameters<typeof fetch>[0];
type FetchOptions = Parameters<typeof fetch>[1];

type Monitor = (response: Response) => void;
type RequestTransform = (
  resource: FetchResource,
  options: FetchOptions,
) => { newResource: FetchResource; newConfig: FetchOptions };

/** Calls the monitor with every response of the app, from any client. It cannot be removed. */
export function addMonitor(monitor: Monitor): void {
  if (typeof window === 'undefined') throw new Error('Can not monitor requests outside of the browser');

  const previousFetch = window.fetch;
  window.fetch = async (resource: FetchResource, options?: FetchOptions) => {
    const response = await previousFetch(resource, options);
    monitor(response);
    return response;
  };
}

/** Lets a function change every request of the app before it is sent. It cannot be removed. */
export function addRequestTransform(transform: RequestTransform): void {
  if (typeof window === 'undefined') throw new Error('Can not transform requests outside of the browser');

  const previousFetch = window.fetch;
  window.fetch = async (resource: FetchResource, options?: FetchOptions) => {
    const { newResource, newConfig } = transform(resource, options);
    return previousFetch(newResource, newConfig);
  };
}
