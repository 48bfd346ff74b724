const { existsSync } = require('node:fs');
const resolve = require('react-native-worklets/jest/resolver');

/** Unit tests get a port's `index.fake` file in place of its phone version, where it has one. */
module.exports = (request, options) => {
  const file = resolve(request, options);
  const port = file.match(/^(.*[\\/]src[\\/]platform[\\/][^\\/]+[\\/]index)\.native\.tsx?$/);
  if (!port || request.endsWith('.native')) return file;
  return [`${port[1]}.fake.ts`, `${port[1]}.fake.tsx`].find(existsSync) ?? file;
};
