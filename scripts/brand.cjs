// Reads one agency's settings and refuses them, by name, when a build could not work with them.
const { existsSync, readFileSync, readdirSync } = require('node:fs');
const path = require('node:path');

const ROOT = path.join(__dirname, '..');
const BRANDS = path.join(ROOT, 'brands');
const USUAL_BRAND = 'pelimo';
const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/;

const isText = (value) => typeof value === 'string' && value.trim() !== '';
/**
 * Comparing with `url.origin` refuses a path and even a closing slash, which the origin leaves
 * out. The constructor throws on text that is no URL, and that counts as invalid.
 */
const isHttpsOrigin = (value) => {
  try {
    const url = new URL(value);
    return url.protocol === 'https:' && url.origin === value;
  } catch {
    return false;
  }
};
/**
 * `isText` comes first because `startsWith` would throw on a number or on undefined.
 */
const isHttpsAddress = (value) => isText(value) && value.startsWith('https://');
const isUuid = (value) => UUID.test(value);
const isColor = (value) => /^#[0-9a-f]{6}$/i.test(value);
const isBoolean = (value) => typeof value === 'boolean';
/**
 * Lets a key be left out. Null isn't absent: it goes on to the check.
 */
const isAbsentOr = (isValid) => (value) => value === undefined || isValid(value);
const isOneOf =
  (...values) =>
  (value) =>
    values.includes(value);

/**
 * Each key is a path into the settings, with dots between the members. Beside it stand the check
 * and the words that complete the message "must be …".
 */
const RULES = {
  displayName: [isText, 'a name'],
  slug: [(value) => /^[a-z0-9-]+$/.test(value), 'small letters, digits and hyphens'],
  scheme: [(value) => /^[a-z][a-z0-9+.-]*$/.test(value), 'a link scheme without "://"'],
  linkDomain: [(value) => /^[a-z0-9-]+(\.[a-z0-9-]+)+$/.test(value), 'a domain name'],
  androidPackage: [(value) => /^[a-z]\w*(\.[a-z]\w*)+$/i.test(value), 'a package name'],
  runtimeVersion: [isText, 'a version'],
  androidVersionCode: [(value) => Number.isInteger(value) && value > 0, 'a whole number above 0'],
  adaptiveIconBackground: [isColor, 'a colour such as "#313131"'],
  country: [isText, 'the name of a country'],
  'colors.primaryColor': [isColor, 'a colour such as "#007dba"'],
  'colors.secondaryColor': [isColor, 'a colour such as "#00205b"'],
  'configuration.APP_NAME': [isText, 'a name'],
  'configuration.MOBILE_APP_ID': [isUuid, 'a UUID in small letters'],
  'configuration.API_HOST': [isHttpsOrigin, 'an https origin without a path'],
  'configuration.SHOW_ALL_ORGANIZATIONS': [isBoolean, 'true or false'],
  'configuration.AUTH_TYPE': [isOneOf('standard', 'sso'), '"standard" or "sso"'],
  'configuration.TRACK_MIXPANEL_EVENTS': [isBoolean, 'true or false'],
  'configuration.MIXPANEL_HOST': [
    isAbsentOr(isHttpsOrigin),
    'an https origin without a path, or absent',
  ],
  'configuration.MIXPANEL_TOKEN': [
    isAbsentOr((value) => /^[0-9a-f]{32}$/.test(value)),
    '32 hexadecimal digits in small letters, or absent',
  ],
  'configuration.SCREEN_VIEW_ADDRESS': [isAbsentOr(isHttpsAddress), 'an https address, or absent'],
  'configuration.LYFT_HOST': [
    isAbsentOr(isHttpsOrigin),
    'an https origin without a path, or absent',
  ],
  'configuration.LYFT_CLIENT_ID': [isAbsentOr(isText), 'an identifier, or absent'],
  'configuration.LYFT_RIDE_LINK': [isAbsentOr(isHttpsAddress), 'an https address, or absent'],
  'configuration.UBER_DEEP_LINK': [isAbsentOr(isHttpsAddress), 'an https address, or absent'],
  'configuration.APP_STORE_TITLE': [isText, 'a name'],
  'configuration.PRIVACY_POLICY': [isHttpsAddress, 'an https address'],
  'configuration.BUILD_ENVIRONMENT': [
    isOneOf('staging', 'production', 'testing'),
    '"staging", "production" or "testing"',
  ],
  'configuration.eas.projectId': [isUuid, 'a UUID in small letters'],
};
/**
 * These join the other rules only when AUTH_TYPE is "sso", so other agencies may leave them out.
 */
const SSO_RULES = {
  'configuration.SSO_PROVIDER_NAME': [isText, 'a name'],
  'configuration.SSO_DOMAIN': [isText, 'a domain'],
};
const PICTURES = [
  'logo.png',
  'icon.png',
  'adaptive-icon.png',
  'notification-icon.png',
  'splash.png',
];

function brandName() {
  // With `||`, a BRAND that is set but empty also means the usual brand.
  return process.env.BRAND || USUAL_BRAND;
}

function brandNames() {
  return readdirSync(BRANDS, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);
}

function brandFolder(name = brandName()) {
  const folder = path.join(BRANDS, name);
  // The name must be one of the listed folders, so a path such as `../scripts` is refused although
  // it exists.
  if (!brandNames().includes(name)) {
    throw new Error(`There is no agency "${name}". brands/ holds: ${brandNames().join(', ')}.`);
  }
  return folder;
}

function buildFolder(platform) {
  const name = brandName();
  // The usual brand builds into dist/web, another one into dist/web- followed by its name, so that
  // their builds don't overwrite each other.
  return path.join(ROOT, 'dist', name === USUAL_BRAND ? platform : `${platform}-${name}`);
}

function findFaults(brand) {
  // The `?.` lets settings without a `configuration` reach the rules, which then name what is
  // wrong, instead of failing here.
  const rules = brand.configuration?.AUTH_TYPE === 'sso' ? { ...RULES, ...SSO_RULES } : RULES;
  return Object.entries(rules).flatMap(([key, [isValid, wanted]]) => {
    // Walks down one member at a time: `configuration.eas.projectId` reads `configuration`, then
    // `eas`, then `projectId`. If one is missing on the way, the value is undefined and nothing is
    // thrown.
    const value = key.split('.').reduce((record, member) => record?.[member], brand);
    return isValid(value) ? [] : [`${key} must be ${wanted}, but is ${JSON.stringify(value)}`];
  });
}

function readBrand(name = brandName()) {
  const folder = brandFolder(name);
  const brand = readSettings(folder, 'brand.json');
  // Wrong values and missing pictures are gathered before anything is thrown, so that one run
  // names them together. A settings file that can't be read ends the run earlier.
  const faults = [
    ...findFaults({ ...brand, colors: readSettings(folder, 'colors.json') }),
    ...PICTURES.filter((file) => !existsSync(path.join(folder, file))).map(
      (file) => `${file} is missing`,
    ),
  ];
  if (faults.length > 0) throw new Error(`brands/${name}: ${faults.join('; ')}.`);
  // The colours are read for the check alone; callers get what brand.json holds.
  return brand;
}

function readSettings(folder, file) {
  try {
    return JSON.parse(readFileSync(path.join(folder, file), 'utf8'));
  } catch (error) {
    // Covers a missing file and broken JSON alike, and names the agency's file, which a parser's
    // message alone may not do.
    throw new Error(`brands/${path.basename(folder)}/${file} can't be read: ${error.message}`);
  }
}

module.exports = { brandFolder, brandName, buildFolder, readBrand };
