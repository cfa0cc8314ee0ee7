module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    // A browser runs worklets as plain functions; their source texts would only add to the first load.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isBrowser }]],
  };
};
