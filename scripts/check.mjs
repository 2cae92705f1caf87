// Everything a change must pass. The last line counts what passed and what failed.
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir, totalmem } from 'node:os';
import path from 'node:path';

const root = path.join(import.meta.dirname, '..');
const require = createRequire(import.meta.url);
const { requireChromium } = require('./chromium.cjs');
const { endWhenAsked } = require('./endWhenAsked.cjs');
const reports = mkdtempSync(path.join(tmpdir(), 'check-'));
const totals = { passed: 0, failed: 0 };
/** In bytes. A container may get less than the machine has. */
const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity);
let lastBuild = Promise.resolve();
const running = new Set();
endWhenAsked(() => {
  for (const child of running) child.kill();
  process.exitCode = 1;
});

let chromium = '';
await step('Chromium', async () => {
  chromium = requireChromium();
});

console.log('Each check tells when it ends. On eight cores all of them take about eight minutes.');

// For most of its time a build keeps a single processor busy, so other checks run beside it.
const browserBuilds = Promise.all([
  step('Browser build', () => build('web')),
  step('Browser build of another agency', () => build('web', { BRAND: 'brinvale' })),
]);
await Promise.all([
  step('Types', () => run('node', ['node_modules/typescript/bin/tsc', '--noEmit'])),
  step('Lint', () =>
    run('node', ['node_modules/eslint/bin/eslint.js', '.', '--max-warnings', '0']),
  ),
  step('Format', () =>
    run('node', ['node_modules/prettier/bin/prettier.cjs', '--check', '--log-level', 'warn', '.']),
  ),
]);
const androidBuild = step('Android build', () => build('android')).then(() =>
  step('Android holds what riders need', () => run('node', ['scripts/checkAndroidFiles.mjs'])),
);
await jest('Tests', ['logic', 'app']);
await androidBuild;
await jest('Journeys through the Android build', ['android']);
await browserBuilds;
if (chromium) await jest('Journeys', ['journeys']);

rmSync(reports, { recursive: true, force: true });
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 ? 1 : 0;

async function step(name, work) {
  const start = Date.now();
  try {
    const said = await work();
    totals.passed += 1;
    tell('✓', name, start, said);
  } catch (error) {
    totals.failed += 1;
    tell('✗', name, start, error.message);
  }
}

function tell(mark, name, start, said) {
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${mark} ${name} (${seconds} s)${said ? `\n${said}` : ''}`);
}

/** Counts each test for itself. */
async function jest(name, projects) {
  const start = Date.now();
  const report = path.join(reports, `${name}.json`);
  const args = [
    'node_modules/jest/bin/jest.js',
    ...projects.map((project) => `--selectProjects=${project}`),
    '--json',
    // A handle that a test left open must not keep the checks from ending.
    '--forceExit',
    `--outputFile=${report}`,
  ];
  const output = await run('node', args).catch((error) => error.message);
  try {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
      readFileSync(report, 'utf8'),
    );
    const failed = numFailedTests + numRuntimeErrorTestSuites;
    totals.passed += numPassedTests;
    totals.failed += failed;
    tell(failed > 0 ? '✗' : '✓', `${name}: ${numPassedTests}`, start, failed > 0 ? output : '');
  } catch {
    totals.failed += 1;
    tell('✗', name, start, output);
  }
}

/** Takes up to 4 GB. On a small machine each build waits for the one before. */
function build(platform, settings) {
  const start = () => run('node', ['scripts/build.mjs', platform, '--if-changed'], settings);
  const ended = memory < 16e9 ? lastBuild.then(start) : start();
  lastBuild = ended.catch(() => {});
  return ended;
}

/** Fails with what the command printed; otherwise returns what it said on standard output. */
function run(command, args, settings) {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...process.env, CHROMIUM_PATH: chromium || undefined, FORCE_COLOR: '0', ...settings },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  running.add(child);
  let said = '';
  let output = '';
  child.stdout.on('data', (text) => (said += text));
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  return new Promise((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (code) => {
      running.delete(child);
      if (code !== 0) reject(new Error(output.trim()));
      else resolve(said.trim());
    });
  });
}
