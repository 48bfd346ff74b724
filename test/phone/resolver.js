const resolve = require('react-native-worklets/jest/resolver');
const { isLeftOut } = require('../../scripts/left-out.cjs');

/** Loads the source code of this package instead of its compiled files, as Metro does. */
const asMetro = (request) => (request === 'react-native-pdf-renderer' ? `${request}/src` : request);

/**
 * Uses the phone version of each module in `src/platform`, and an empty module for library code that the app's bundle leaves
 * out.
 */
module.exports = (request, options) =>
  isLeftOut(request, `${options.basedir}/`)
    ? require.resolve('./empty.js')
    : resolve(asMetro(request), options);
