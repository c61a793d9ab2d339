/** Resolves when the text is there to be pasted; rejects when the system refuses it. */
export type CopyText = (text: string) => Promise<void>;
