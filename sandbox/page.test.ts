/*
 * Runs findPage on a tiny build in a temporary folder, for paths with and without an ending, files
 * that aren't there and a folder that is gone.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { findPage } from './page';

/**
 * Made while the module loads, not in beforeAll, because the table of cases already needs the
 * folder's name.
 */
const folder = mkdtempSync(path.join(tmpdir(), 'page-'));
writeFileSync(path.join(folder, 'index.html'), '<head></head>');
writeFileSync(path.join(folder, 'a.js'), 'a');
afterAll(() => rmSync(folder, { recursive: true }));

test.each([
  { pathname: '/', status: 200, content: '{"APP_NAME":"\\u003c/script>"}' },
  { pathname: '//', status: 200, content: 'APP_CONFIG' },
  { pathname: '/redirect', status: 200, content: 'APP_CONFIG' },
  { pathname: '/a.js', status: 200, content: 'a' },
  { pathname: '/b.js', status: 404, content: 'Not found' },
  { pathname: '/%zz.js', status: 404, content: 'Not found' },
  { pathname: `/..%2f${path.basename(folder)}2/a.js`, status: 404, content: 'Not found' },
  // A newer build is just taking its place.
  { pathname: '/', status: 503, content: 'being built', from: `${folder}/gone` },
])('$pathname answers $status', ({ pathname, status, content, from = folder }) => {
  // A closing script tag in a value would end the inline script early, so the first case expects
  // its "<" in escaped form.
  const reply = findPage(pathname, from, { APP_NAME: '</script>' });
  expect(reply.status).toBe(status);
  expect(String(reply.content)).toContain(content);
});
