// What `import()` is compiled to: Expo's own, once the files that `splitForWeb` lists for the module are there.
const expoImport = require('expo/internal/async-require-module');

function importOnDemand(id, ...rest) {
  const { files, needs } = globalThis.__chunks ?? {};
  if (!needs?.[id]) return expoImport(id, ...rest);
  const loads = needs[id].map((index) => globalThis.__loadBundleAsync(files[index]));
  return Promise.all(loads).then(() => expoImport(id, ...rest));
}

module.exports = Object.assign(importOnDemand, expoImport);
