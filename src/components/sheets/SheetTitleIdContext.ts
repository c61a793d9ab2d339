import { createContext } from 'react';

/** The identifier that a sheet's title takes, so that the sheet is named after it. */
export const SheetTitleIdContext = createContext<string | undefined>(undefined);
