/**
 * The bundler puts all modules that lazy chunks share into one file, `__common`, which must load before the first
 * render. This splits it into tiers, each loaded with the first chunk that needs it.
 */
const { createHash } = require('node:crypto');

/** In loading order. A tier holds what its chunks need beyond the earlier tiers; the last tier holds the rest. */
const TIERS = [
  ['src/screens/landing/landing.tsx'],
  ['src/navigation/tabs.tsx', 'src/screens/home/home.tsx'],
  [],
];

/** A module in the bundler's output: its code, its id, and the ids of its dependencies. */
const MODULE = /^__d\([^]*?,(\d+),(\[[\d,nul]*\]|\{(?:"\d+":(?:\d+|null),?)*(?:"paths":\{[^{}]*\})?\})\);$/gm;

function modulesOf(source) {
  return [...source.matchAll(MODULE)].map(([code, id, map]) => {
    const { paths = {}, ...places } = JSON.parse(map);
    return { id: Number(id), code, required: Object.values(places).filter((other) => !(other in paths)) };
  });
}

const addressOf = ({ filename }) => `/${filename}`;

/** Updates the hash in a changed file's name, as browsers cache files for ever. */
function rename(file, files) {
  const hash = createHash('md5').update(file.source).digest('hex');
  const before = file.filename;
  file.filename = before.replace(/-[0-9a-f]{32}\.js$/, `-${hash}.js`);
  for (const { metadata } of files) {
    metadata.requires = metadata.requires?.map((name) => (name === before ? file.filename : name));
  }
}

/** The ids of the shared modules that a file needs, directly or indirectly. */
function sharedNeedsOf(file, shared) {
  const needs = new Set();
  const open = modulesOf(file.source).flatMap(({ required }) => required);
  while (open.length) {
    const id = open.pop();
    if (needs.has(id) || !shared.has(id)) continue;
    needs.add(id);
    open.push(...shared.get(id).required);
  }
  return needs;
}

/**
 * Runs in the browser, before the app. Tiers and chunk are evaluated in order: a module evaluated before its
 * dependencies would stay broken.
 */
function loadTiersFirst(tiers, tiersBefore) {
  let load;
  const asked = new Set();
  const fetchAhead = (href) => {
    if (asked.has(href)) return;
    asked.add(href);
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );
  };
  // After a failed preload, browsers fail the next request of the file as well, without asking the network.
  const loadSurely = (file) => load(file).catch(() => load(file));
  const loadInOrder = (path) => {
    const files = [...tiers.slice(0, tiersBefore[path]), path];
    files.forEach(fetchAhead);
    return files.reduce((before, file) => before.then(() => loadSurely(file)), Promise.resolve());
  };
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => load && loadInOrder,
    set: (value) => (load = value),
  });
}

/** Splits the shared modules into tiers, and returns each module's tier as well. */
function makeTiers(common, shared, needs) {
  const tierOf = new Map();
  const tiers = TIERS.map((names, index) => {
    const first = [...needs.keys()].filter(({ originFilename }) => names.includes(originFilename));
    if (first.length !== names.length) throw new Error(`Each of these must be loaded late: ${names}`);
    const wanted = names.length ? first.flatMap((part) => [...needs.get(part)]) : [...shared.keys()];
    const ids = [...new Set(wanted)].filter((id) => !tierOf.has(id));
    ids.forEach((id) => tierOf.set(id, index));
    const source = ids.map((id) => shared.get(id).code).join('\n');
    const tier = { ...common, source, metadata: { ...common.metadata, isAsync: true } };
    rename(tier, []);
    return tier;
  });
  return { tiers, tierOf };
}

/** Adds the URLs of shared modules that the entry file imports lazily: with `__common` loaded, they needed none. */
function addAddresses(entry, tierOf, addresses) {
  entry.source = entry.source.replace(MODULE, (code, id, map) => {
    const { paths, ...places } = JSON.parse(map);
    const late = Object.values(places).filter((other) => tierOf.has(other));
    if (!late.length) return code;
    const added = Object.fromEntries(late.map((other) => [other, addresses[tierOf.get(other)]]));
    const addressed = JSON.stringify({ ...places, paths: { ...paths, ...added } });
    return `${code.slice(0, code.length - map.length - 2)}${addressed});`;
  });
}

/** Takes the files of a finished build, and returns the new ones. */
function splitSharedCode(files) {
  const scripts = files.filter(({ type }) => type === 'js');
  const named = (name) => scripts.find(({ filename }) => filename.includes(`/${name}-`));
  const [common, runtime] = [named('__common'), named('__expo-metro-runtime')];
  // Source maps would no longer match.
  if (!common || !runtime || files.some(({ type }) => type === 'map')) return files;

  const shared = new Map(modulesOf(common.source).map((module) => [module.id, module]));
  if (shared.size !== common.source.match(/^__d\(/gm).length) throw new Error('A module has an unknown form');
  const parts = scripts.filter(({ metadata }) => metadata.isAsync);
  const needs = new Map(parts.map((part) => [part, sharedNeedsOf(part, shared)]));
  const { tiers, tierOf } = makeTiers(common, shared, needs);
  const addresses = tiers.map(addressOf);

  const result = [...files.filter((file) => file !== common), ...tiers];
  const entry = scripts.find(({ metadata }) => metadata.requires?.includes(common.filename));
  entry.metadata.requires = entry.metadata.requires.filter((name) => name !== common.filename);
  addAddresses(entry, tierOf, addresses);
  rename(entry, result);

  const tiersBefore = Object.fromEntries(addresses.map((address, index) => [address, index]));
  for (const [part, ids] of needs) {
    tiersBefore[addressOf(part)] = Math.max(0, ...[...ids].map((id) => tierOf.get(id) + 1));
  }
  runtime.source += `\n(${loadTiersFirst})(${JSON.stringify(addresses)},${JSON.stringify(tiersBefore)});`;
  rename(runtime, result);
  return result;
}

module.exports = { splitSharedCode };
