const expo = require('eslint-config-expo/flat');
const globals = require('globals');

// The compiler knows TypeScript's globals, and scripts name theirs below. With Expo's long list,
// which `import/no-cycle` reads again for every import, the linter would take a minute more.
const rulesOfExpo = expo.map((part) =>
  part.languageOptions?.globals
    ? { ...part, languageOptions: { ...part.languageOptions, globals: {} } }
    : part,
);

// From the ground up. Code imports only from floors below its own.
const floors = ['domain', 'device', 'api-client', 'app', 'ui', 'map', 'screens', 'shell'];

const floorZones = floors.slice(0, -1).map((floor, at) => ({
  target: `./src/${floor}`,
  from: floors.slice(at + 1).map((above) => `./src/${above}`),
  message: 'A floor imports only from floors below its own (ARCHITECTURE.md).',
}));

// Among the screens, too: an area imports only from those before it.
const areas = [
  'signin',
  'customFields',
  'profile',
  'payments',
  'search',
  'booking',
  'trips',
  'history',
  'account',
  'home',
];

const areaZones = areas.slice(0, -1).map((area, at) => ({
  target: `./src/screens/${area}`,
  from: areas.slice(at + 1).map((above) => `./src/screens/${above}`),
  message: 'Areas depend on each other one way (ARCHITECTURE.md).',
}));

const restrictedPaths = [
  {
    name: 'react-native',
    importNames: ['Platform', 'Alert', 'BackHandler', 'AccessibilityInfo'],
    message: 'Ask src/device.',
  },
  {
    name: 'react',
    importNames: ['useEffectEvent'],
    message: 'Take that of src/ui/state: React’s own sees old properties in an observer.',
  },
  { name: '@turf/turf', message: 'Import the single function’s package.' },
  { name: 'moment', message: 'Use DateTime of src/domain.' },
];

const apiClients = {
  group: [
    '@/api-client/client/*ApiClient',
    '@/api-client/cases/VantorClient',
    '@/app/clients/*',
    '@/app/requests/getApi',
    '@/app/requests/LegacyApiClient',
    '@/app/requests/PagedDataHelper',
  ],
  allowTypeImports: true,
  message: 'Call the platform through a named function in src/app/requests.',
};
// Calls that nobody else needs.
const ownCallers = [
  'src/app/payments/PaymentMethodStore.ts',
  'src/app/push/NotificationsHelper.ts',
  'src/app/rides/RideCalls.ts',
  'src/app/services/ServiceStore.ts',
  'src/app/signin/AuthenticatorHelper.ts',
  'src/app/signin/UserMeHelper.ts',
];

const navigationOfViews = [
  { name: '@react-navigation/native', importNames: ['useNavigation'] },
  { name: '@/ui/navigation/useNavigateToScreen' },
  { name: '@/app/navigation/RootNavigation', importNames: ['RootNavigation'] },
].map((path) => ({ ...path, message: 'A View gets what it leads to from its container.' }));
const callsOfViews = {
  group: ['@/app/requests/*'],
  allowTypeImports: true,
  message: 'A View leaves calls to its container, a hook or a store.',
};
// Two of these are whole screens, one opens a web page, one draws whether the platform answers, and
// one leads on to the next booking.
const otherViews = [
  'src/screens/payments/tickets/TicketActivatedView.tsx',
  'src/screens/payments/tickets/buying/TicketPurchaseView.tsx',
  'src/screens/account/help/HelpView.tsx',
  'src/screens/booking/options/withNetworkDownView.tsx',
  'src/screens/history/return/ReturnTripScreenView.tsx',
];

module.exports = [
  { ignores: ['dist', 'android', '.expo', '.cache', 'node_modules'] },
  ...rulesOfExpo,
  {
    // A table of wire values and the type of its values share one name.
    rules: { '@typescript-eslint/no-redeclare': 'off' },
  },
  {
    // The types tell these already, and the linter would read every module once more for them.
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-unresolved': 'off',
    },
  },
  {
    files: ['sandbox/desk/**', 'scripts/measure/**'],
    languageOptions: { globals: globals.browser },
  },
  {
    files: ['*.js', 'scripts/**'],
    languageOptions: { globals: globals.node },
  },
  { files: ['test/**'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: ['src/**/*.{ts,tsx}'],
    // No package imports anything of ours.
    settings: { 'import/ignore': ['node_modules'] },
    rules: {
      'import/no-cycle': 'error',
      'import/no-restricted-paths': ['error', { zones: [...floorZones, ...areaZones] }],
      'no-restricted-imports': ['error', { paths: restrictedPaths, patterns: [apiClients] }],
    },
  },
  {
    files: ['src/**/*View.tsx'],
    ignores: otherViews,
    rules: {
      'no-restricted-imports': [
        'error',
        { paths: [...restrictedPaths, ...navigationOfViews], patterns: [apiClients, callsOfViews] },
      ],
    },
  },
  {
    files: ['src/app/requests/**', 'src/app/clients/**', ...ownCallers],
    rules: { 'no-restricted-imports': ['error', { paths: restrictedPaths }] },
  },
  {
    // Screens and languages load when they are first needed, and at once, so that none flickers.
    files: [
      'src/shell/navigation/**',
      'src/locales/translationTables.ts',
      'src/domain/time/dateTimeLocales.ts',
    ],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['src/device/**', 'src/domain/time/**', '**/*.test.*'],
    rules: { 'no-restricted-imports': 'off' },
  },
];
