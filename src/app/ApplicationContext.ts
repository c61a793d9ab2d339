import { createContext } from 'react';

interface ApplicationContextValue {
  useDarkMode: boolean;
  setUseDarkMode(useDarkMode: boolean): void;
}

export const ApplicationContext = createContext<Partial<ApplicationContextValue>>({});
