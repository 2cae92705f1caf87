import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Before all journeys of a kind. Each test file would build the app otherwise, all at the same time. */
export default function buildApp(_: unknown, { displayName }: { displayName: { name: string } }) {
  const platform = displayName.name === 'android' ? 'android' : 'web';
  const script = path.join(__dirname, '..', 'scripts', 'build.mjs');
  execFileSync(process.execPath, [script, platform, '--if-changed'], { stdio: 'inherit' });
}
