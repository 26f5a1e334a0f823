const { mkdirSync, writeFileSync } = require('node:fs');
const { dirname, relative } = require('node:path');

/** Where MODULE_LIST names a file, writes into it which source files the bundle holds, one a line. */
const listModules = (serialize) => (entry, preModules, graph, options) => {
  const { MODULE_LIST } = process.env;
  if (MODULE_LIST) {
    const paths = [...graph.dependencies.keys()].map((path) => relative(options.projectRoot, path));
    mkdirSync(dirname(MODULE_LIST), { recursive: true });
    writeFileSync(MODULE_LIST, paths.join('\n').replaceAll('\\', '/'));
  }
  return serialize(entry, preModules, graph, options);
};

module.exports = { listModules };
