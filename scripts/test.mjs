// npm test: everything that must hold before a change lands. "npm run check" is the quick part of it.
import { spawn } from 'node:child_process';

import { ensurePackages, findBrowser, root } from './setup.mjs';

const isQuick = process.argv.includes('--quick');

const RELEASE = { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' };

const types = { name: 'types', command: 'npx tsc --noEmit' };
const phoneTypes = { name: 'types on phones', command: 'npx tsx scripts/phone-types.ts' };
const lint = { name: 'lint', command: 'npm run --silent lint' };
const circles = { name: 'files that import each other', command: 'npm run --silent circles' };
const benchmark = { name: 'benchmark loads', command: 'npx tsx scripts/bench/bench.ts --quick' };
const unit = { name: 'unit tests', command: 'npx jest --silent "\\.test\\."', counts: /^Tests:.*$/m };
const phoneScreens = {
  name: 'phone screens',
  command: 'npx jest --silent --maxWorkers=2 e2e/phone-look',
  counts: /^Tests:.*$/m,
};
const browser = { name: 'browser for the flows', command: 'node scripts/setup.mjs' };
const web = {
  name: 'app for the browser',
  command: 'npx expo export -p web --output-dir dist/web',
  env: RELEASE,
};
const projects = {
  name: 'native projects',
  command: 'npx tsx --test --test-reporter=spec scripts/native/projects.check.ts',
  counts: /^ℹ (pass|fail) \d+$/gm,
};
const native = {
  name: 'bundles for iOS and Android',
  command: 'npx expo export -p ios -p android --no-minify --output-dir dist/native',
};
const flows = { name: 'browser flows', command: 'npm run --silent flows', counts: /^ℹ (pass|fail) \d+$/gm };

const results = [];

function run({ name, command, env, counts }) {
  const startedAt = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, {
      cwd: root,
      shell: true,
      env: { ...process.env, CHROMIUM: findBrowser(), CI: '1', FORCE_COLOR: '0', ...env },
    });
    let output = '';
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      const summary = counts ? (output.match(counts)?.join(' ') ?? '') : '';
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s) ${summary}`);
      if (code !== 0) console.log(output);
      results.push({ name, ok: code === 0, summary });
      resolve(code === 0);
    });
  });
}

const count = (word) =>
  results.reduce((sum, { summary }) => {
    const found = summary.match(new RegExp(`(\\d+) ${word}ed|${word} (\\d+)`));
    return sum + Number(found?.[1] ?? found?.[2] ?? 0);
  }, 0);

ensurePackages();
if (isQuick) {
  await Promise.all([types, lint, circles, benchmark, unit].map(run));
} else {
  const [isBuilt, hasBrowser] = await Promise.all(
    [web, browser, types, lint, circles, benchmark, unit].map(run),
  );
  if (isBuilt && hasBrowser) await run(flows);
  await Promise.all([native, projects, phoneTypes, phoneScreens].map(run));
}

const broken = results.filter(({ ok }) => !ok);
console.log(broken.length ? `\nBroken: ${broken.map(({ name }) => name).join(', ')}` : '\nAll checks hold.');
console.log(`${count('pass')} passed, ${count('fail')} failed`);
process.exit(broken.length ? 1 : 0);
