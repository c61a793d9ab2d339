import { setStringAsync } from 'expo-clipboard';

/** Resolves once the text is in the clipboard; rejects when the system refuses it. */
export type CopyText = (text: string) => Promise<void>;

export const copyText: CopyText = async (text) => {
  if (!(await setStringAsync(text))) throw new Error('The text could not be copied.');
};
