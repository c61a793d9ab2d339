/** The height that other layouts leave free for the tab bar, in points. The bar itself is as high as its content. */
export const BOTTOM_TAB_HEIGHT = 79;
