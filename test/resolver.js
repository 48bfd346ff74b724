const { existsSync } = require('node:fs');
const resolve = require('react-native-worklets/jest/resolver');

/** In unit tests, the `index.fake` file of a module in `src/platform` replaces its phone version, if there is such a file. */
module.exports = (request, options) => {
  const file = resolve(request, options);
  const port = file.match(/^(.*[\\/]src[\\/]platform[\\/][^\\/]+[\\/]index)\.native\.tsx?$/);
  if (!port || request.endsWith('.native')) return file;
  return [`${port[1]}.fake.ts`, `${port[1]}.fake.tsx`].find(existsSync) ?? file;
};
