import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** Hexadecimal SHA-256 hash, for comparing secrets without storing them. */
export type GetDigest = (text: string) => Promise<string>;

export const getDigest: GetDigest = (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
