/** For what takes time to work out and that most runs never ask for. */
export function once<Value>(make: () => Value) {
  let value: Value | undefined;
  return () => (value ??= make());
}
