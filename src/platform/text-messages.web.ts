import { toDialledNumber } from './systemLinks';
import type { TextMessages } from './text-messages';

/** Set `localStorage['text-messages'] = 'on'` to test what phones do. Messages are then stored for tests to read. */
export const textMessages: TextMessages = {
  areAvailable: async () => window.localStorage.getItem('text-messages') === 'on',
  async compose({ recipient, text }) {
    window.sentTextMessage = { recipient: toDialledNumber(recipient), text };
  },
};

declare global {
  interface Window {
    sentTextMessage?: { recipient: string; text: string };
  }
}
