import { isAvailableAsync, sendSMSAsync } from 'expo-sms';
import { toDialledNumber } from './systemLinks';

export interface TextMessages {
  /** Whether this device can send any. */
  areAvailable(): Promise<boolean>;
  /** Opens the system's composer with the message; resolves when the user is back, whatever they did there. */
  compose(message: { recipient: string; text: string }): Promise<void>;
}

export const textMessages: TextMessages = {
  areAvailable: isAvailableAsync,
  async compose({ recipient, text }) {
    await sendSMSAsync(toDialledNumber(recipient), text);
  },
};
