// Compiles with Expo's preset; tests add the local importAsRequire plugin.
module.exports = { presets: ['babel-preset-expo'], env: { test: { plugins: ['./test/importAsRequire.js'] } } };
