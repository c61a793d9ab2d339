import { isAvailableAsync, sendSMSAsync } from 'expo-sms';
import { toDialledNumber } from '../url-opener/links';
import type { TextMessages } from './types';

export const textMessages: TextMessages = {
  areAvailable: isAvailableAsync,
  async compose({ recipient, text }) {
    await sendSMSAsync(toDialledNumber(recipient), text);
  },
};
