/** An outside service's SDK, loaded at its first use and only in a build that is set up for the service. */
export const lazySdk =
  <Sdk>(key: string | boolean, load: () => Sdk) =>
  () =>
    key ? load() : undefined;
