import { isAvailableAsync, sendSMSAsync } from 'expo-sms';
import { toDialledNumber } from './systemLinks';

export interface TextMessages {
  /** Whether this device can send text messages. */
  areAvailable(): Promise<boolean>;
  /** Opens the system's composer. Resolves when it closes, whether the message was sent or not. */
  compose(message: { recipient: string; text: string }): Promise<void>;
}

export const textMessages: TextMessages = {
  areAvailable: isAvailableAsync,
  async compose({ recipient, text }) {
    await sendSMSAsync(toDialledNumber(recipient), text);
  },
};
