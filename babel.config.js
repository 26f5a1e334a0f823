module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Brings only the material controls that are used into the bundle, not the whole kit.
    env: { production: { plugins: ['react-native-paper/babel'] } },
  };
};
