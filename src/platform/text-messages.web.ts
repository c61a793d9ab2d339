import { toDialledNumber } from './systemLinks';
import type { TextMessages } from './text-messages';

/** `localStorage['text-messages'] = 'on'` shows what phones do; the message is then kept where a test can read it. */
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
