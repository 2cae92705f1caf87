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

config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    name.startsWith('@brand/') ? path.join(folder, name.slice('@brand/'.length)) : name,
    platform,
  );

module.exports = config;
