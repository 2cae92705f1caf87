import { spawn } from 'node:child_process';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { brandName, readBrand } from '../scripts/brand.cjs';
import { deskPage } from './desk';
import { findMedia } from './families/media';
import { greeting } from './greeting';
import { openInBrowser } from './openInBrowser';
import { parseOptions } from './options';
import { createPageServer } from './page';
import { startSandbox } from './server';

const root = path.join(__dirname, '..');

/** The stand-in and, from an origin of its own, the app. */
async function main(): Promise<void> {
  const log = (line: string) => console.log(line);
  const options = { ...parseOptions(process.argv.slice(2)), log };
  const brand = readBrand();
  let folder: string | null = null;

  const page = createPageServer({
    getFolder: () => folder,
    getConfiguration: () => ({
      ...brand.configuration,
      API_HOST: sandbox.global,
      MIXPANEL_HOST: sandbox.global,
      LYFT_HOST: sandbox.global,
    }),
    answer: (request, response) => answerBesideTheApp(request, response, sandbox),
  });
  const appPort = await new Promise<number>((resolve, reject) => {
    page.once('error', reject);
    page.listen(options.appPort, 'localhost', () => resolve((page.address() as AddressInfo).port));
  }).catch((error: NodeJS.ErrnoException) => {
    throw error.code === 'EADDRINUSE'
      ? new Error(
          `Port ${options.appPort} is taken. Choose one with --app-port; 0 picks a free one.`,
        )
      : error;
  });
  const app = `http://localhost:${appPort}`;
  const sandbox = await startSandbox({ ...options, returnTo: [app, ...(options.returnTo ?? [])] });

  const end = () => {
    page.close();
    page.closeAllConnections();
    void sandbox.close().then(() => process.exit(0));
  };
  process.once('SIGTERM', end);
  process.once('SIGINT', end);

  log(`Building ${brand.displayName} for the browser (up to a minute the first time) …`);
  await buildPage();
  folder = path.join(root, 'dist', brandName() === 'pelimo' ? 'web' : `web-${brandName()}`);

  greeting(options).forEach(log);
  log(`The app: ${app}   Beside controls: ${app}/desk`);
  console.log(JSON.stringify({ app, global: sandbox.global, regional: sandbox.regional }));
  if (options.open) openInBrowser(`${app}/desk`);
}

function answerBesideTheApp(
  request: IncomingMessage,
  response: ServerResponse,
  hosts: { global: string; regional: string },
): boolean {
  const { pathname } = new URL(request.url ?? '/', 'http://page');
  const reply =
    pathname === '/desk' ? deskPage(hosts) : findMedia(pathname.replace(/^\/media\//, ''));
  if (!reply) return false;

  response.writeHead(reply.status, reply.headers).end(reply.content);
  return true;
}

function buildPage(): Promise<void> {
  const build = path.join(root, 'scripts', 'build.mjs');
  const child = spawn(process.execPath, [build, 'web', '--if-changed'], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return new Promise((resolve, reject) => {
    child.on('close', (code) =>
      code === 0 ? resolve() : reject(new Error('The app could not be built.')),
    );
  });
}

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
