/** Everything but letters, digits, punctuation, blanks and line ends: emoji, and what they are joined with. */
export const EMOJI_REGEX = /[^\p{L}\p{N}\p{P}\p{Z}^$\n]/gu;

/** Such a message is drawn large. */
export function isEmojiOnly(text: string): boolean {
  return text.replace(EMOJI_REGEX, '').replaceAll(' ', '') === '';
}
