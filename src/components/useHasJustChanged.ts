import { useSeen } from './useSeen';

/** A tap may be on its way when the other party's price comes, and must not agree to what nobody has seen. */
export const useHasJustChanged = (content: string): boolean => useSeen(content) !== content;
