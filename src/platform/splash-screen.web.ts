/** A page is white until the app draws on it. */
export async function keepSplashScreen(): Promise<void> {}

export async function hideSplashScreen(): Promise<void> {}
