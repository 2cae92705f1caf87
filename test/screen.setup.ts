jest.setTimeout(60_000);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'denied' }),
}));
jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn() },
}));
jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@gorhom/bottom-sheet', () => {
  const { createElement, Fragment } = require('react');
  const double = require('@gorhom/bottom-sheet/mock');
  const stillValue = { get: () => 0 };
  const place = { animatedPosition: stillValue, animatedIndex: stillValue };
  // It would leave out the handle, where sheets have their titles, and what lies around a sheet.
  double.default.prototype.render = function () {
    const { backdropComponent: Backdrop, handleComponent: Handle, children } = this.props;
    return createElement(
      Fragment,
      null,
      Backdrop && createElement(Backdrop, place),
      Handle && createElement(Handle, place),
      children,
    );
  };
  return { __esModule: true, ...double };
});
jest.mock('expo-crypto', () => {
  const { webcrypto } = require('node:crypto');
  return { randomUUID: () => webcrypto.randomUUID() };
});
jest.mock('@stripe/stripe-react-native', () => ({ initStripe: jest.fn(), useStripe: () => ({}) }));
jest.mock('react-native-maps', () => require('./mapDouble'));
