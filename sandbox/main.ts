/*
 * Starts the sandbox with the options of the command line, then prints the greeting and, last, one
 * line of JSON with its global and regional values.
 */
import { endWhenAsked } from '../scripts/endWhenAsked.cjs';
import { greeting } from './greeting';
import { parseOptions } from './options';
import { startSandbox } from './server';

async function main(): Promise<void> {
  const log = (line: string) => console.log(line);
  const options = { ...parseOptions(process.argv.slice(2)), log };
  endWhenAsked();
  const sandbox = await startSandbox(options);
  greeting(options).forEach(log);
  console.log(JSON.stringify({ global: sandbox.global, regional: sandbox.regional }));
}

// Options that can't be read end here too, since parseOptions throws inside the async main.
main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
});
