import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Before all journeys. The server of each would build the page otherwise, all at the same time. */
export default function buildPage(): void {
  const script = path.join(__dirname, '..', 'scripts', 'build.mjs');
  execFileSync(process.execPath, [script, 'web', '--if-changed'], { stdio: 'inherit' });
}
