// The React Compiler stays off: it freezes components that read observable stores.
module.exports = (api) => {
  api.cache.forever();
  return { presets: [['babel-preset-expo', { 'react-compiler': false }]] };
};
