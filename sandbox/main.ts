import { greeting } from './greeting';
import { parseOptions } from './options';
import { startSandbox } from './server';

async function main(): Promise<void> {
  const log = (line: string) => console.log(line);
  const options = { ...parseOptions(process.argv.slice(2)), log };
  const sandbox = await startSandbox(options);
  greeting(options).forEach(log);
  console.log(JSON.stringify({ global: sandbox.global, regional: sandbox.regional }));

  const end = () => void sandbox.close().then(() => process.exit(0));
  process.once('SIGTERM', end);
  process.once('SIGINT', end);
}

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
});
