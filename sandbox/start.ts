/*
 * Starts the sandbox's hosts, serves the app and its desk from a port of their own, and builds the
 * app for the browser. The page server has to listen first, because its address goes into the
 * `returnTo` list that the hosts are started with. `sandbox` and `folder` are filled in as this
 * proceeds, and the request handler reads them anew for each request.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { buildFolder, readBrand } from '../scripts/brand.cjs';
import { endWhenAsked } from '../scripts/endWhenAsked.cjs';
import { cities, vancouver } from './cities';
import { findMedia } from './families/media';
import { seededPhoneNumber } from './families/riders';
import { listen } from './frame/listen';
import type { Reply } from './frame/Reply';
import { greeting } from './greeting';
import { openInBrowser } from './openInBrowser';
import { parseOptions } from './options';
import { findPage } from './page';
import { type Sandbox, startSandbox } from './server';

const deskFolder = path.join(__dirname, 'desk');

/** The stand-in and, from an origin of its own, the app. */
async function main(): Promise<void> {
  const log = (line: string) => console.log(line);
  const options = { ...parseOptions(process.argv.slice(2)), log };
  const brand = readBrand();
  // Some agencies let a provider of identities sign riders in.
  const isNumberAsked = brand.configuration.AUTH_TYPE !== 'sso';
  let sandbox: Sandbox | undefined;
  // Null until the build has ended, so a request during the build doesn't get a folder that is
  // still being written.
  let folder: string | null = null;

  const findReply = (pathname: string, query: string, hosts: Sandbox): Reply => {
    // The word boundary leaves /desktop to the app. In the desk's own folder, /desk/phone.js is
    // looked up as /phone.js.
    if (/^\/desk\b/.test(pathname)) {
      const configuration = describeDesk(hosts, isNumberAsked);
      return findPage(pathname.slice('/desk'.length), deskFolder, configuration);
    }
    const configuration = {
      ...brand.configuration,
      API_HOST: hosts.global,
      MIXPANEL_HOST: hosts.global,
      LYFT_HOST: hosts.global,
    };
    const media = findMedia(pathname.replace(/^\/media\//, ''));
    // The query has to be exactly `desk`; with `desk=1` the app's page gets no extra script.
    const scripts = query === 'desk' ? ['/desk/phone.js'] : [];
    return media ?? findPage(pathname, folder, configuration, scripts);
  };
  const page = await listen((request, response) => {
    // A page left open from before may ask while the hosts are still starting.
    if (!sandbox) return void response.destroy();
    const [pathname = '/', query = ''] = (request.url ?? '/').split('?');
    const { status, headers, content } = findReply(pathname, query, sandbox);
    response.writeHead(status, headers).end(content);
  }, options.appPort);
  const app = `http://localhost:${page.port}`;
  sandbox = await startSandbox({ ...options, returnTo: [app, ...(options.returnTo ?? [])] });

  log(`Building ${brand.displayName} for the browser (up to a minute the first time) …`);
  await buildPage();
  folder = buildFolder('web');

  greeting(options, isNumberAsked).forEach(log);
  log(`The app, with its desk: ${app}/desk   Alone: ${app}   Ctrl+C ends both.`);
  // For whoever starts this from a program.
  if (!process.stdout.isTTY) {
    console.log(JSON.stringify({ app, global: sandbox.global, regional: sandbox.regional }));
  }
  if (options.open) openInBrowser(`${app}/desk`);
}

/** What the page beside the phone needs to know. */
const describeDesk = ({ regional }: Sandbox, isNumberAsked: boolean) => ({
  control: `${regional}/control/`,
  phoneNumber: isNumberAsked && seededPhoneNumber.replace(/(\d)(\d{3})(\d{3})/, '$1 $2 $3 '),
  positions: {
    usual: vancouver.centre,
    ...Object.fromEntries(cities.map(({ organizationId, centre }) => [organizationId, centre])),
  },
});

async function buildPage(): Promise<void> {
  const script = path.join(__dirname, '..', 'scripts', 'build.mjs');
  // `process.execPath` runs the script with the Node that runs this one. The build's output is
  // dropped, but its errors still reach the terminal.
  const build = spawn(process.execPath, [script, 'web', '--if-changed'], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  endWhenAsked(() => build.kill());
  // A build that was ended by a signal closes with null as its code, which counts as a failure
  // too.
  const [code] = await once(build, 'close');
  if (code !== 0) throw new Error('The app could not be built.');
}

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  // Without this the process would live on after a failed build, because the page server is still
  // listening.
  process.exit(1);
});
