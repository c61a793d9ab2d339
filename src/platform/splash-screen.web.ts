/** Browsers have no splash screen. */
export async function keepSplashScreen(): Promise<void> {}

export async function hideSplashScreen(): Promise<void> {}
