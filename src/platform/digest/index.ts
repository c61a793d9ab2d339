import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import type { GetDigest } from './types';

export const getDigest: GetDigest = (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
