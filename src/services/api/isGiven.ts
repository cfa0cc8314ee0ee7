/**
 * The one rule of what a reply has left out: no field, `null` and "" all mean that it did not come. An empty list did.
 */
export const isGiven = <Field>(field: Field): field is Exclude<Field, null | undefined | ''> =>
  field !== undefined && field !== null && field !== '';
