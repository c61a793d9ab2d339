import type { FieldState } from './forms/fieldStates';

/** The screens of the developer menu, in the order in which it lists them. */
export const DEVELOPER_SCREENS = [
  'Buttons',
  'Chips',
  'TextFields',
  'Radios',
  'IllustratedError',
  'Cards',
  'Skeletons',
  'Sheets',
  'Dates',
  'SlideShow',
  'Pictures',
  'Stepper',
  'SaveFooter',
  'Lists',
  'Controls',
  'Forms',
  'Map',
] as const;

export type DeveloperScreenName = (typeof DEVELOPER_SCREENS)[number];

export type DeveloperRoutes = Record<'Developer' | DeveloperScreenName, undefined> & {
  FormFields: { state: FieldState };
  FormWizard: { step: string };
};
