// Loaded into Expo's export by build.mjs: keeps the script that becomes the phone's bytecode, for
// the made-up phone of journeys/android, which runs it.
const { writeFileSync } = require('node:fs');
const hermes = require('@expo/metro-config/build/serializer/exportHermes');

const compile = hermes.buildHermesBundleAsync;
hermes.buildHermesBundleAsync = (bundle) => {
  writeFileSync(process.env.KEPT_SCRIPT, bundle.code);
  return compile(bundle);
};
