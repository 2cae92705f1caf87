// node scripts/checkAndroidFiles.mjs
// Fails when the last Android build holds files that only other users of the packages need.
import { readFileSync, readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

const { buildFolder } = createRequire(import.meta.url)('./brand.cjs');

const notForRiders =
  /^\/?src\/(domain-logic|access-control|api-docs|fixtures(?!\/Vancouver\.ts$))\//;

const folder = buildFolder('android');
const map = readdirSync(folder, { recursive: true }).find((file) => file.endsWith('.map'));
const { sources } = JSON.parse(readFileSync(path.join(folder, map), 'utf8'));
const ours = sources.filter((file) => /^\/?src\//.test(file));
// Without this, a map that names its files in another way would pass.
if (ours.length === 0) fail('The source map of the Android build names no file of src.');
const strangers = ours.filter((file) => notForRiders.test(file));
if (strangers.length > 0) {
  fail(`The Android build holds files that no rider needs:\n${strangers.join('\n')}`);
}

function fail(sentence) {
  console.error(sentence);
  process.exit(1);
}
