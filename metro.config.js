const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module is evaluated when it is first used, so that start-up pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// APP_ENTRY puts another program in the app's place: the component gallery or the benchmark's empty app.
const entry = process.env.APP_ENTRY;
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    entry && name === './src/shell/main' ? path.resolve(entry) : name,
    platform,
  );

config.resolver.blockList = [
  config.resolver.blockList,
  new RegExp(`^${__dirname}/(\\.build|shots|test-results)/`),
].flat();

module.exports = config;
