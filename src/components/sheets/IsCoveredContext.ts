import { createContext } from 'react';

/** Whether another sheet lies over the one around the reader. */
export const IsCoveredContext = createContext(false);
