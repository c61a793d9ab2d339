import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** The SHA-256 of a text, in hexadecimal digits: tells two secrets apart without keeping either. */
export type GetDigest = (text: string) => Promise<string>;

export const getDigest: GetDigest = (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
