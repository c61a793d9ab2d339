import { useSeen } from './useSeen';

/**
 * Whether the content, such as the other party's price, has changed a moment ago. A tap must not accept it then: the
 * user has not seen it yet.
 */
export const useHasJustChanged = (content: string): boolean => useSeen(content) !== content;
