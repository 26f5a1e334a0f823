const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const packages = join(__dirname, '../../node_modules');

/** Libraries of which we use a little, each with the index that names all of it. None may act on being loaded. */
const indexes = new Map([
  ['graphql', 'graphql/index.mjs'],
  ['rxjs', 'rxjs/dist/esm5/index.js'],
  ['react-native-paper', 'react-native-paper/lib/module/index.js'],
]);

/** The index file that a path stands for, if it is one. */
const indexAt = (path) => (/index\.m?js$/.test(path) ? path : [join(path, 'index.js')].find(existsSync));

const isType = ({ importKind, exportKind }) => (importKind ?? exportKind) === 'type';

/** A Babel plugin. Metro keeps all that an index names, so each import goes to the file that has it instead. */
module.exports = function directImports({ parseSync, types }) {
  const tables = new Map();

  /** For each name that an index passes on: the file it comes from, and its name there. */
  function originsIn(index) {
    if (tables.has(index)) return tables.get(index);
    const origins = new Map();
    const { program } = parseSync(readFileSync(index, 'utf8'), { configFile: false, babelrc: false });
    for (const statement of program.body.filter((it) => types.isExportDeclaration(it) && it.source)) {
      const file = join(dirname(index), statement.source.value);
      const inner = indexAt(file) ? originsIn(indexAt(file)) : new Map();
      if (types.isExportAllDeclaration(statement)) inner.forEach((origin, name) => origins.set(name, origin));
      for (const { local, exported } of statement.specifiers?.filter(types.isExportSpecifier) ?? []) {
        origins.set(exported.name, inner.get(local.name) ?? { file, name: local.name });
      }
    }
    tables.set(index, origins);
    return origins;
  }

  function redirect(path, { filename }) {
    const index = indexes.get(path.node.source?.value);
    if (!index || isType(path.node) || path.node.specifiers.length === 0) return;
    const origins = originsIn(join(packages, index));

    for (const specifier of path.get('specifiers')) {
      const side = specifier.isExportSpecifier() ? 'local' : 'imported';
      const origin = !isType(specifier.node) && origins.get(specifier.node[side]?.name);
      if (!origin) continue;
      const from = `./${relative(dirname(filename), origin.file).replaceAll('\\', '/')}`;
      const specifiers = [{ ...specifier.node, [side]: types.identifier(origin.name) }];
      specifier.remove();
      const [added] = path.insertBefore({ ...path.node, specifiers, source: types.stringLiteral(from) });
      if (added.isImportDeclaration()) path.scope.registerDeclaration(added);
    }
    if (path.node.specifiers.length === 0) path.remove();
  }

  return { name: 'direct-imports', visitor: { 'ImportDeclaration|ExportNamedDeclaration': redirect } };
};
