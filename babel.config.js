module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest cannot run `import()`, which lazy screens and libraries load with.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
