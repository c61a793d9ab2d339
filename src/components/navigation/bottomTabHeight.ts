/** What other layouts allow for the tab bar, in points; the bar itself takes the height that it needs. */
export const BOTTOM_TAB_HEIGHT = 79;
