import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import path from 'node:path';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

const BUILDING = `<!doctype html><meta charset="utf-8"><meta http-equiv="refresh" content="2">
<title>Building …</title>
<body style="font:18px system-ui;display:grid;place-items:center;height:90vh">
<p>The app is being built. This page opens it when it is ready.</p>`;

type Options = {
  /** The exported browser build, or null until there is one. */
  getFolder: () => string | null;
  /** The settings that the page hands to the app. */
  getConfiguration: () => object;
  /** What the page's own origin answers beside the build; true when it did. */
  answer?: (request: IncomingMessage, response: ServerResponse) => boolean;
};

/** Serves the app's browser build from an origin of its own. */
export function createPageServer({ getFolder, getConfiguration, answer }: Options): Server {
  return createServer((request, response) => {
    if (answer?.(request, response)) return;

    const folder = getFolder();
    if (!folder) {
      response.writeHead(503, { 'Content-Type': TYPES['.html'], 'Retry-After': '2' }).end(BUILDING);
      return;
    }

    const file = findFile(folder, request.url ?? '/');
    if (!file) {
      response.writeHead(404, { 'Content-Type': 'text/plain' }).end('Not found');
    } else if (file === path.join(folder, 'index.html')) {
      response
        .writeHead(200, { 'Content-Type': TYPES['.html'], 'Cache-Control': 'no-store' })
        .end(withConfiguration(readFileSync(file, 'utf8'), getConfiguration()));
    } else {
      response.writeHead(200, {
        'Content-Type': TYPES[path.extname(file)] ?? 'application/octet-stream',
      });
      createReadStream(file).pipe(response);
    }
  });
}

/** The file an address names; the page itself for every address without an ending. */
function findFile(folder: string, address: string): string | null {
  let pathname: string;
  try {
    pathname = decodeURIComponent(new URL(address, 'http://page').pathname);
  } catch {
    return null;
  }
  if (!path.extname(pathname)) return path.join(folder, 'index.html');

  const file = path.join(folder, pathname);
  const isInside = file.startsWith(folder + path.sep);
  return isInside && existsSync(file) && statSync(file).isFile() ? file : null;
}

function withConfiguration(page: string, configuration: object): string {
  const record = JSON.stringify(configuration).replaceAll('<', '\\u003c');
  return page.replace(
    '</head>',
    () => `<script>globalThis.APP_CONFIG = ${record};</script></head>`,
  );
}
