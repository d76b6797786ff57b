/**
 * Checks the types of the app as phones run it: imports lead to "*.ios" and "*.native" files, as in the bundles.
 * `tsc` only knows the browser's files. Also finds phone files that the bundles would leave out.
 */
import { existsSync } from 'node:fs';

import ts from 'typescript';

const config = ts.readConfigFile('tsconfig.json', ts.sys.readFile).config;
const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, process.cwd(), {
  incremental: false,
});
const host = ts.createCompilerHost(options);

/** The file that phones have in place of this one. It imports its types from the browser's file. */
function findPhoneFile(file: string, importer: string) {
  const [path] = file.split(/\.tsx?$/);
  return ['.ios.ts', '.ios.tsx', '.native.ts', '.native.tsx']
    .map((ending) => path + ending)
    .find((name) => name !== importer && existsSync(name));
}

const findBrowserFile = (phoneFile: string) => phoneFile.replace(/\.(native|ios|android)\.tsx$/, '.ts');

host.resolveModuleNameLiterals = (names, importer, redirect, { ...settings }, source) =>
  names.map((name) => {
    const mode = ts.getModeForUsageLocation(source, name, settings);
    const found = ts.resolveModuleName(name.text, importer, settings, host, undefined, redirect, mode);
    const { resolvedModule } = found;
    if (!resolvedModule || resolvedModule.isExternalLibraryImport) return found;
    const phoneFile = findPhoneFile(resolvedModule.resolvedFileName, importer);
    if (!phoneFile) return found;
    const extension = phoneFile.endsWith('x') ? ts.Extension.Tsx : ts.Extension.Ts;
    return { resolvedModule: { ...resolvedModule, resolvedFileName: phoneFile, extension } };
  });

const app = fileNames.filter((name) => /\/src\/(?!.*\.test\.)|\.d\.ts$/.test(name));
const faults = ts.getPreEmitDiagnostics(ts.createProgram(app, options, host));
console.log(ts.formatDiagnostics(faults, host));

// Metro tries "index.ts" before "index.native.tsx".
const leftOut = app.filter(
  (name) => /\.(native|ios|android)\.tsx$/.test(name) && existsSync(findBrowserFile(name)),
);
leftOut.forEach((name) =>
  console.log(`${name} is in no bundle: rename ${findBrowserFile(name)} to end in ".tsx"`),
);
process.exit(faults.length + leftOut.length ? 1 : 0);
