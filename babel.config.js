module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest can't run `import()`, which loads lazy screens and libraries.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
