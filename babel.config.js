module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      production: { plugins: ['./scripts/metro/directImports'] },
      test: { plugins: ['@babel/plugin-transform-dynamic-import'] },
    },
  };
};
