import type { FieldPathByValue, FieldValues, Path } from 'react-hook-form';

/**
 * The path of a value in its form. Give each field the type of the form's values, `<ControlledSwitch<Values> … />`:
 * it then accepts only names of this form. Without the type, no name compiles.
 */
export type FieldName<Values extends FieldValues> = NoInfer<Path<Values> & string>;

/** The type of forms that contain `Part` at some path. For fields that several forms share. */
export type PartOfForm<Part extends FieldValues> = Part & Record<`${string}.${FieldName<Part>}`, unknown>;

/**
 * What precedes the names of the fields in a part that several forms share: the part's path and a dot, or an empty text
 * where the part is the whole form.
 */
export type PathToPart<Values extends FieldValues, Part> = NoInfer<
  `${FieldPathByValue<Values, Part>}.` | (Values extends Part ? '' : never)
>;
