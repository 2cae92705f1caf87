// Loaded into Expo's export by build.mjs: keeps the script that becomes the phone's bytecode, for
// the made-up phone of journeys/android, which runs it.
const { spawnSync } = require('node:child_process');
const { writeFileSync } = require('node:fs');
const hermes = require('@expo/metro-config/build/serializer/exportHermes');

const compile = hermes.buildHermesBundleAsync;
hermes.buildHermesBundleAsync = (bundle) => {
  writeFileSync(process.env.KEPT_SCRIPT, bundle.code);
  // Without bytecode the build holds the script itself.
  return canCompile() ? compile(bundle) : {};
};

/** For Linux the compiler is an x64 program. On other processors it takes an emulator. */
function canCompile() {
  if (process.platform !== 'linux' || process.arch === 'x64') return true;
  const compiler = require.resolve('hermes-compiler/hermesc/linux64-bin/hermesc');
  return spawnSync(compiler, ['-version']).status === 0;
}
