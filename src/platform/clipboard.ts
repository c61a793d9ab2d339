import { setStringAsync } from 'expo-clipboard';

/** Resolves when the text is there to be pasted; rejects when the system refuses it. */
export type CopyText = (text: string) => Promise<void>;

export const copyText: CopyText = async (text) => {
  if (!(await setStringAsync(text))) throw new Error('The text could not be copied.');
};
