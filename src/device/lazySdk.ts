/** An outside service's SDK, loaded at its first use and only in a build that has the service's key. */
export const lazySdk =
  <Sdk>(key: string, load: () => Sdk) =>
  () =>
    key ? load() : undefined;
