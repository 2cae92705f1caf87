const path = require('node:path');
const { version } = require('./package.json');
const { brandFolder, readBrand } = require('./scripts/brand.cjs');

const brand = readBrand();
const picture = (file) => `./${path.relative(__dirname, path.join(brandFolder(), file))}`;

module.exports = {
  name: brand.displayName,
  slug: brand.slug,
  version,
  runtimeVersion: brand.runtimeVersion,
  scheme: brand.scheme,
  orientation: 'portrait',
  // Through `expo-system-ui`, which no code imports.
  userInterfaceStyle: 'light',
  icon: picture('icon.png'),
  updates: {
    checkAutomatically: 'ON_ERROR_RECOVERY',
    fallbackToCacheTimeout: 0,
    // Expo's own service answers no check without it.
    requestHeaders: { 'expo-channel-name': 'production' },
    ...(process.env.UPDATES_URL && { url: process.env.UPDATES_URL }),
  },
  android: {
    package: brand.androidPackage,
    versionCode: brand.androidVersionCode,
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: picture('adaptive-icon.png'),
      backgroundColor: brand.adaptiveIconBackground,
    },
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACCESS_COARSE_LOCATION',
      'CAMERA',
      'WRITE_EXTERNAL_STORAGE',
      'INTERNET',
      'ACCESS_NETWORK_STATE',
      'POST_NOTIFICATIONS',
      'VIBRATE',
      'RECEIVE_BOOT_COMPLETED',
    ],
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: brand.linkDomain }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    ...(process.env.GOOGLE_SERVICES_FILE && {
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    }),
    ...(process.env.GOOGLE_MAPS_KEY && {
      config: { googleMaps: { apiKey: process.env.GOOGLE_MAPS_KEY } },
    }),
  },
  web: { bundler: 'metro', output: 'single', name: brand.displayName },
  plugins: [
    [
      'expo-splash-screen',
      {
        image: picture('splash.png'),
        imageWidth: 288,
        backgroundColor: '#ffffff',
        resizeMode: 'cover',
      },
    ],
    ['expo-notifications', { icon: picture('notification-icon.png') }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-secure-store', { configureAndroidBackup: false }],
    'expo-location',
    // The layout isn't made to be mirrored.
    ['expo-localization', { supportsRTL: false }],
    './scripts/androidHttpClient.cjs',
    './scripts/androidFatalErrors.cjs',
  ],
  extra: {
    ...brand.configuration,
    ...(process.env.SANDBOX_HOST && { API_HOST: process.env.SANDBOX_HOST }),
    ...(process.env.SENTRY_DSN && { SENTRY_DSN: process.env.SENTRY_DSN }),
    ...(process.env.RECAPTCHA_SITE_KEY && { RECAPTCHA_SITE_KEY: process.env.RECAPTCHA_SITE_KEY }),
  },
};
