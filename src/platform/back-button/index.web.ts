import type { AddBackButtonListener } from './types';

/** A browser's back button walks through its history, which is the navigation's business. */
export const addBackButtonListener: AddBackButtonListener = () => () => {};
