const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { brandFolder, brandName } = require('./scripts/brand.cjs');

/**
 * Parts of libraries that the app never runs, a sixth of the phone's code. Their modules stay in
 * place without content: whoever starts to use one gets `undefined`, and takes it off this list.
 */
const UNUSED = [
  // The crash reporter's recordings of the screen, feedback forms, and watchers of web pages,
  // their routers and AI services.
  /@sentry-internal\/(replay|feedback)/,
  /@sentry-internal\/browser-utils\/.*\/metrics\/(browserMetrics|cls|elementTiming|inp|lcp|web-vitals\/(get|on))/,
  /@sentry\/browser\/.*\/(feedbackA?[Ss]ync|profiling\/|integrations\/featureFlags|tracing\/browserTracing)/,
  /@sentry\/core\/.*\/integrations\/(mcp-server|supabase)/,
  /@sentry\/core\/.*\/tracing\/(ai|anthropic-ai|google-genai|langchain|langgraph|openai|vercel-ai)\//,
  /@sentry\/react\/.*\/(reactrouter|tanstackrouter)/,
  /@sentry\/react-native\/.*\/feedback\//,
  // Looking for phone numbers in texts.
  /libphonenumber-js\/(index\.es6\.exports|min\/exports\/(find|search|PhoneNumberMatcher))/,
  /libphonenumber-js\/es6\/(findNumbers|legacy|PhoneNumberMatcher)/,
  // Ready-made ways for things to come and go; ours only move.
  /react-native-reanimated\/.*\/defaultAnimations\/(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)/,
  // Geometry in space.
  /robust-predicates\/esm\/(incircle|insphere|orient3d)/,
];

// Nothing calls `fetch`. React Native's own does without the streams that Expo's brings along.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';
const STREAMS = path.join('expo', 'virtual', 'streams.js');

// What nothing imports is left out, and a module runs when it is first used: one that must run at
// the start is called there, not just imported.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = '1';
process.env.EXPO_UNSTABLE_TREE_SHAKING = '1';

const folder = brandFolder();
const config = getDefaultConfig(__dirname);

// Metro's cache would otherwise hand one agency's settings to the next one's build.
config.cacheVersion = createHash('sha256')
  .update(brandName())
  .update(readFileSync(path.join(folder, 'brand.json')))
  .update(readFileSync(__filename))
  .digest('hex');

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.serializer.processModuleFilter = (module) => !module.path.endsWith(STREAMS);

config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, locate(name), platform);
  const file = found.type === 'sourceFile' && found.filePath.replaceAll(path.sep, '/');
  const isUnused = file && UNUSED.some((part) => part.test(file));
  return isUnused ? { type: 'empty' } : found;
};

function locate(name) {
  if (name.startsWith('@brand/')) return path.join(folder, name.slice('@brand/'.length));
  // These lie in a folder whose own package file doesn't list them, which Metro would remark upon.
  if (name.startsWith('country-flag-icons/')) return path.join(__dirname, 'node_modules', name);
  return name;
}

module.exports = config;
