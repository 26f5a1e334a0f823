import type { StoredFields } from './storedDocuments';

type Check = (stored: unknown) => boolean;
type FieldChecks<Data> = Partial<Record<keyof Data, Check>>;

/** The fields that can be empty and are no texts: their default doesn't tell their type. */
type Untold<Data> = {
  [Field in keyof Data]-?: Data[Field] extends NonNullable<unknown>
    ? never
    : NonNullable<Data[Field]> extends string
      ? never
      : Field;
}[keyof Data];

/** Each of those must have a check; any other field may have a stricter one. */
export type ChecksArgument<Data> = [Untold<Data>] extends [never]
  ? [checks?: FieldChecks<Data>]
  : [checks: FieldChecks<Data> & Record<Untold<Data>, Check>];

const kindOf = (value: unknown) => Object.prototype.toString.call(value);

/** Passes what is of the sample's type. Lists, maps and null are told apart. */
export const like =
  (sample: unknown): Check =>
  (stored) =>
    kindOf(stored) === kindOf(sample);

export const oneOf =
  (values: unknown[]): Check =>
  (stored) =>
    values.includes(stored);

/** The stored fields that a store can take. One of the wrong type counts as missing. */
export function fittingFields(
  stored: StoredFields,
  defaults: object,
  checks: Partial<Record<string, Check>> = {},
) {
  const fitting = Object.entries(defaults).filter(([field, value]) => {
    const fits = checks[field] ?? like(value ?? '');
    return field in stored && fits(stored[field]);
  });
  return Object.fromEntries(fitting.map(([field]) => [field, stored[field]]));
}
