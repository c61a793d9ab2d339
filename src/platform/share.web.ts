import type { ShareContent } from './share';

export const shareContent: ShareContent = async ({ message, url }) => {
  if (!navigator.share) return 'unavailable';
  try {
    await navigator.share({ text: message, url });
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
};
