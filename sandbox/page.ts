import { readFileSync } from 'node:fs';
import path from 'node:path';
import { Reply } from './frame/Reply';

const HTML = 'text/html; charset=utf-8';
const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': HTML,
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** Until there is a build, and for the moment in which a newer one takes its place. */
const building = new Reply(
  503,
  { 'Content-Type': HTML, 'Retry-After': '2' },
  `<!doctype html><meta charset="utf-8"><meta http-equiv="refresh" content="2">
<title>Building …</title>
<body style="font:18px system-ui;display:grid;place-items:center;height:90vh">
<p>The app is being built. This page opens it when it is ready.</p>`,
);

/**
 * A file of the app's exported browser build, or the page itself for every path without an ending.
 * The page hands the configuration to the app, and runs the scripts before it.
 */
export function findPage(
  pathname: string,
  folder: string | null,
  configuration: object,
  scripts: string[] = [],
): Reply {
  if (!path.extname(pathname)) {
    const page = folder && readInside(folder, 'index.html');
    if (!page) return building;
    const headers = { 'Content-Type': HTML, 'Cache-Control': 'no-store' };
    return new Reply(200, headers, withConfiguration(page.toString(), configuration, scripts));
  }

  const file = folder && readInside(folder, pathname);
  if (!file) return new Reply(404, { 'Content-Type': 'text/plain' }, 'Not found');
  const type = TYPES[path.extname(pathname)] ?? 'application/octet-stream';
  return new Reply(200, { 'Content-Type': type }, file);
}

function readInside(folder: string, name: string): Buffer | null {
  try {
    const file = path.join(folder, decodeURIComponent(name));
    return file.startsWith(folder + path.sep) ? readFileSync(file) : null;
  } catch {
    return null;
  }
}

function withConfiguration(page: string, configuration: object, scripts: string[]): string {
  const record = JSON.stringify(configuration).replaceAll('<', '\\u003c');
  const first = [
    `<script>globalThis.APP_CONFIG = ${record};</script>`,
    ...scripts.map((address) => `<script src="${address}"></script>`),
  ];
  return page.replace('</head>', () => `${first.join('')}</head>`);
}
