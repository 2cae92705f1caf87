// node scripts/build.mjs web|android [--if-changed]
// Writes dist/web or dist/android; for an agency other than pelimo dist/web-<folder> and so on.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  readFileSync,
  readdirSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const root = path.join(import.meta.dirname, '..');
const require = createRequire(import.meta.url);
await require('./ready.cjs');
const { version } = require('../package.json');
const { brandName, buildFolder, readBrand } = require('./brand.cjs');

/** What a shell tells of a program that Ctrl+C has ended. */
const ENDED = 130;

const platform = process.argv[2];
if (!['web', 'android'].includes(platform)) fail('Say what to build: web or android.');

try {
  readBrand();
} catch (error) {
  fail(error.message);
}

const folder = buildFolder(platform);
const stamp = path.join(folder, '.sources');
const sources = hashSources();

if (!process.argv.includes('--if-changed') || !isBuilt()) await build();
if (platform === 'android') printSize();

function isBuilt() {
  return existsSync(stamp) && readFileSync(stamp, 'utf8') === sources;
}

async function build() {
  // Built aside and then moved, so that a running page never sees half a build.
  const fresh = `${folder}.${process.pid}`;
  const args = ['export', '--platform', platform, '--output-dir', fresh];
  if (platform === 'android') args.push('--source-maps');
  const { code, output } = await runExpo(args, `${fresh}.js`);
  if (code !== 0) {
    rmSync(fresh, { recursive: true, force: true });
    rmSync(`${fresh}.js`, { force: true });
    if (code === ENDED) process.exit(code);
    fail(`${output}\nThe ${platform} build failed; its reason stands above.`);
  }
  if (platform === 'android') renameSync(`${fresh}.js`, path.join(fresh, '.script.js'));
  writeFileSync(path.join(fresh, '.sources'), sources);

  const old = `${fresh}.old`;
  try {
    if (existsSync(folder)) renameSync(folder, old);
    renameSync(fresh, folder);
  } catch {
    // Another start has put its build there in the same moment, which serves as well.
    rmSync(fresh, { recursive: true, force: true });
  }
  rmSync(old, { recursive: true, force: true });
}

function runExpo(args, keptScript) {
  const settings = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', KEPT_SCRIPT: keptScript };
  const env = { ...process.env, ...settings };
  const expo = path.join(root, 'node_modules', 'expo', 'bin', 'cli');
  const keeper = path.join(import.meta.dirname, 'keepScript.cjs');
  const child = spawn(process.execPath, ['--require', keeper, expo, ...args], { cwd: root, env });
  // Whoever ends this ends the build too, and half of it is cleared away. Expo calls that a success.
  let isEnded = false;
  const end = () => {
    isEnded = true;
    // Asked politely, it builds on unseen.
    child.kill('SIGKILL');
  };
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, end);
  let output = '';
  child.stdout.on('data', (text) => (output += text));
  child.stderr.on('data', (text) => (output += text));
  return new Promise((resolve) =>
    child.on('close', (code) => resolve({ code: isEnded ? ENDED : code, output })),
  );
}

function hashSources() {
  const hash = createHash('sha256').update(version);
  const places = [
    'src',
    `brands/${brandName()}`,
    'index.ts',
    'app.config.js',
    'babel.config.js',
    'metro.config.js',
    'package-lock.json',
  ];
  for (const file of places.flatMap((place) => listFiles(path.join(root, place)))) {
    // A copied or moved folder keeps its builds.
    hash.update(path.relative(root, file)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

function listFiles(place) {
  if (!statSync(place).isDirectory()) return [place];
  return readdirSync(place, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
    .map((entry) => path.join(entry.parentPath, entry.name))
    .sort();
}

function printSize() {
  const bundle = listFiles(folder).find((file) => file.endsWith('.hbc'));
  if (!bundle) {
    console.log('Without bytecode: the Hermes compiler doesn’t run on this machine.');
    return;
  }
  const code = readFileSync(bundle);
  const megabytes = (bytes) => (bytes / 1e6).toFixed(2);
  console.log(
    `Android bytecode: ${megabytes(code.length)} MB, ${megabytes(gzipSync(code).length)} MB gzipped`,
  );
}

function fail(sentence) {
  console.error(sentence);
  process.exit(1);
}
