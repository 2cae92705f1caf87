import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Before all journeys through the Android build. */
export default function buildCode(): void {
  const script = path.join(__dirname, '..', '..', 'scripts', 'build.mjs');
  execFileSync(process.execPath, [script, 'android', '--if-changed'], { stdio: 'inherit' });
}
