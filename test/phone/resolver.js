const resolve = require('react-native-worklets/jest/resolver');
const { isLeftOut } = require('../../scripts/left-out.cjs');

/** Metro follows this package's "react-native" field; its compiled files can't be built for a phone. */
const asMetro = (request) => (request === 'react-native-pdf-renderer' ? `${request}/src` : request);

/** The phone's own ports, and no more of the libraries than the bundle has. */
module.exports = (request, options) =>
  isLeftOut(request, `${options.basedir}/`)
    ? require.resolve('./empty.js')
    : resolve(asMetro(request), options);
