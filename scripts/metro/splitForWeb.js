const { createHash } = require('node:crypto');
const { basename, dirname } = require('node:path');
const { planChunks } = require('./planChunks');

const MODULE_START = /^(?=__d\(|__r\()/m;
const MODULE_ID = /,(\d+),(?:\[[\d,nul]*\]|\{[^()]*\})\);\s*$/;

/** The ends of their paths. */
const STARTS = {
  signedIn: ['navigation/stacks/RootStackScreen.tsx', 'features/reels/home/ReelsHomeScreen.tsx'],
  signedOut: ['features/auth/login/LoginScreen.tsx'],
};

/** Metro's graph by module id, each with its code out of the one bundle. */
function modulesOf(pieces, graph, idOf) {
  const codeOf = new Map(pieces.map((piece) => [Number(MODULE_ID.exec(piece.slice(-20_000))?.[1]), piece]));
  const rows = [...graph.dependencies.values()].map(({ path, dependencies }) => {
    const code = codeOf.get(idOf(path));
    if (!code) throw new Error(`The web bundle cannot be split: ${path} was not found in it.`);
    const resolved = [...dependencies.values()].filter(({ absolutePath }) =>
      graph.dependencies.has(absolutePath),
    );
    const ids = (...kinds) =>
      resolved.filter(({ data }) => kinds.includes(data.data.asyncType)).map((it) => idOf(it.absolutePath));
    const imports = ids(null, undefined, 'maybeSync');
    return [idOf(path), { path, code, size: code.length, imports, importsOnDemand: ids('async') }];
  });
  return new Map(rows);
}

function script(whole, name, source, isAsync) {
  const hash = createHash('sha256').update(source).digest('hex').slice(0, 20);
  const filename = `${dirname(whole.filename)}/${name}-${hash}.js`;
  return { ...whole, filename, source, metadata: { ...whole.metadata, isAsync } };
}

/** The first script, which also lists the files that each `import()` needs, and those files. */
function split(whole, graph, idOf) {
  const pieces = whole.source.split(MODULE_START);
  const modules = modulesOf(pieces, graph, idOf);
  const withPath = (end) => [...modules].filter(([, { path }]) => path.endsWith(end)).map(([id]) => id);
  const { onDemand, chunks } = planChunks(modules, [...graph.entryPoints].map(idOf), {
    together: STARTS.signedIn.flatMap(withPath),
    apart: STARTS.signedOut.flatMap(withPath),
  });

  const needs = {};
  const scripts = chunks.map(({ users, ids }, index) => {
    for (const user of users) (needs[user] ??= []).push(index);
    const name = users.length > 1 ? 'shared' : basename(modules.get(users[0]).path).split('.')[0];
    return script(whole, name, ids.map((id) => modules.get(id).code).join(''), true);
  });

  const moved = new Set([...onDemand].map((id) => modules.get(id).code));
  const list = JSON.stringify({ files: scripts.map(({ filename }) => `/${filename}`), needs });
  const first = [`globalThis.__chunks=${list};\n`, ...pieces.filter((piece) => !moved.has(piece))];
  return [script(whole, 'index', first.join(''), false), ...scripts];
}

/**
 * Expo puts all that any two `import()`s share into one chunk and loads it before the first screen: in time
 * that is most of the app. So a web export is taken in one piece and split here. One with source maps
 * keeps Expo's chunks, which the maps describe.
 */
const splitForWeb = (serialize) => async (entry, preModules, graph, options) => {
  const { platform } = graph.transformOptions;
  const { splitChunks, includeSourceMaps } = options.serializerOptions ?? {};
  if (platform !== 'web' || !splitChunks || includeSourceMaps)
    return serialize(entry, preModules, graph, options);

  const serializerOptions = { ...options.serializerOptions, splitChunks: false };
  const bundle = await serialize(entry, preModules, graph, { ...options, serializerOptions });
  const idOf = (path) => options.createModuleId(path, { platform, environment: 'client' });
  const artifacts = bundle.artifacts.flatMap((file) =>
    file.type === 'js' ? split(file, graph, idOf) : file,
  );
  return { ...bundle, artifacts };
};

module.exports = { splitForWeb, STARTS };
