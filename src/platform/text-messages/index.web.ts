import { toDialledNumber } from '../url-opener/links';
import type { TextMessages } from './types';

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
