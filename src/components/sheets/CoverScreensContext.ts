import { createContext } from 'react';

/** Keeps everybody from what lies below, which nobody can see; returns what ends that. */
export const CoverScreensContext = createContext<() => () => void>(() => () => {});
