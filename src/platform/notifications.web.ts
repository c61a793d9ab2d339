/** Browsers show the number on the icon of an installed page; the others have none. */
export async function setBadgeCount(count: number): Promise<void> {
  if ('setAppBadge' in navigator) await navigator.setAppBadge(count);
}

/** They do not tell which. */
export async function getBadgeCount(): Promise<number | undefined> {
  return undefined;
}
