// Installs the packages when they are missing or no longer those of the lock file.
const WANTED_NODE = [20, 19];

// Comes first, as the oldest don't know the modules below by these names.
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < WANTED_NODE[0] || (major === WANTED_NODE[0] && minor < WANTED_NODE[1])) {
  fail(`Node.js ${WANTED_NODE.join('.')} or newer is needed; this is ${process.version}.`);
}

const { spawn } = require('node:child_process');
const { createHash } = require('node:crypto');
const { once } = require('node:events');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { endWhenAsked } = require('./endWhenAsked.cjs');

const root = path.join(__dirname, '..');
const stamp = path.join(root, 'node_modules', '.lock-hash');

const lock = createHash('sha256')
  .update(readFileSync(path.join(root, 'package-lock.json')))
  .digest('hex');

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) module.exports = install();

async function install() {
  console.log('Installing packages (about a minute the first time) …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const child = spawn(npm, ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // Asked politely, npm installs on for most of a minute. The next start clears away what it leaves.
  const end = () => {
    child.kill('SIGKILL');
    process.exitCode = 1;
  };
  const goOn = endWhenAsked(end, ['SIGINT', 'SIGTERM', 'SIGHUP']);
  const [status] = await once(child, 'close').catch(() => []);
  goOn();
  if (status !== 0) {
    fail(
      'The packages could not be installed. Check the connection to the npm registry, then try again.',
    );
  }
  writeFileSync(stamp, lock);
}

function fail(sentence) {
  console.error(sentence);
  // The checks end with this line, whatever keeps them from running.
  if (process.env.npm_lifecycle_event === 'test') console.log('0 passed, 1 failed');
  process.exit(1);
}
