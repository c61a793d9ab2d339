import type { FieldPathByValue, FieldValues, Path } from 'react-hook-form';

/**
 * Path of a value in its form. Fields are told whose values they show, `<ControlledSwitch<Values> … />`, and take no
 * other name; without that they take none.
 */
export type FieldName<Values extends FieldValues> = NoInfer<Path<Values> & string>;

/** For fields that several forms share: these values, wherever a form has them. */
export type PartOfForm<Part extends FieldValues> = Part & Record<`${string}.${FieldName<Part>}`, unknown>;

/** What stands before the names of such a part: nothing where it is the whole form, else its path and a dot. */
export type PathToPart<Values extends FieldValues, Part> = NoInfer<
  `${FieldPathByValue<Values, Part>}.` | (Values extends Part ? '' : never)
>;
