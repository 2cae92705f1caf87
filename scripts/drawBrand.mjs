// Draws an agency's pictures from its logo.svg: node scripts/drawBrand.mjs pelimo
// The logo holds a group "mark", 200 by 200, and says how it looks on "dark" and all in "white".
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { chromium } from 'playwright-core';

const require = createRequire(import.meta.url);
const { brandFolder } = require('./brand.cjs');
const { requireChromium } = require('./chromium.cjs');

const folder = brandFolder(process.argv[2]);
const { adaptiveIconBackground } = JSON.parse(readFileSync(`${folder}/brand.json`, 'utf8'));
const logo = readFileSync(`${folder}/logo.svg`, 'utf8');
if (!/<g\s([^>]*\s)?id="mark"/.test(logo)) {
  const file = `brands/${path.basename(folder)}/logo.svg`;
  console.error(`${file} has no group with the id "mark", 200 by 200, for the icons to show.`);
  process.exit(1);
}
const [, , logoWidth, logoHeight] = /viewBox="([^"]+)"/.exec(logo)[1].split(' ').map(Number);

const browser = await chromium.launch({ executablePath: requireChromium() });
await draw('logo.png', { width: 1024, height: Math.round((1024 * logoHeight) / logoWidth) });
await drawMark('icon.png', {
  side: 1024,
  share: 0.72,
  look: 'dark',
  ground: adaptiveIconBackground,
});
// Android cuts the picture to a shape of its own and keeps only its middle two thirds for sure.
await drawMark('adaptive-icon.png', { side: 1024, share: 0.54, look: 'dark' });
// The launch screen's picture it cuts to a circle, two thirds as wide.
await drawMark('splash.png', { side: 1024, share: 0.47 });
await drawMark('notification-icon.png', { side: 96, share: 0.9, look: 'white' });
await browser.close();

function drawMark(file, { side, share, look, ground }) {
  const size = 200 / share;
  const viewBox = `${100 - size / 2} ${100 - size / 2} ${size} ${size}`;
  const mark = logo.replace(/viewBox="[^"]+"/, `viewBox="${viewBox}" class="${look ?? ''}"`);
  // `display: none` would switch off gradients and masks that lie beside the mark.
  const alone = '<style>:has(#mark) > :not(#mark, :has(#mark)) { opacity: 0 !important }</style>';
  return draw(file, { width: side, height: side, svg: alone + mark, ground });
}

async function draw(file, { width, height, svg = logo, ground = 'transparent' }) {
  const page = await browser.newPage({ viewport: { width, height } });
  await page.setContent(
    `<style>body { margin: 0; background: ${ground} } svg { display: block; width: 100vw; height: 100vh }</style>${svg}`,
  );
  await page.screenshot({ path: path.join(folder, file), omitBackground: true });
  await page.close();
}
