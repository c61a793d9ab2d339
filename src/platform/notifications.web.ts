/** Only browsers that can install pages as apps show a number on the icon. */
export async function setBadgeCount(count: number): Promise<void> {
  if ('setAppBadge' in navigator) await navigator.setAppBadge(count);
}

/** Browsers do not let pages read the number. */
export async function getBadgeCount(): Promise<number | undefined> {
  return undefined;
}
