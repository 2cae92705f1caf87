const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { brandFolder, brandName } = require('./scripts/brand.cjs');

const folder = brandFolder();
const config = getDefaultConfig(__dirname);

// Metro's cache would otherwise hand one agency's settings to the next one's build.
config.cacheVersion = createHash('sha256')
  .update(brandName())
  .update(readFileSync(path.join(folder, 'brand.json')))
  .digest('hex');

config.resolver.resolveRequest = (context, name, platform) => {
  // The crash reporter's recording of the screen: large, made for web pages, and never switched on.
  if (name.startsWith('@sentry-internal/replay')) return { type: 'empty' };
  return context.resolveRequest(context, locate(name), platform);
};

function locate(name) {
  if (name.startsWith('@brand/')) return path.join(folder, name.slice('@brand/'.length));
  // These lie in a folder whose own package file doesn't list them, which Metro would remark upon.
  if (name.startsWith('country-flag-icons/')) return path.join(__dirname, 'node_modules', name);
  return name;
}

module.exports = config;
