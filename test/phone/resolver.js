const resolve = require('react-native-worklets/jest/resolver');
const { isLeftOut } = require('../../scripts/left-out.cjs');

/** The phone's own ports, and no more of the libraries than the bundle has. */
module.exports = (request, options) =>
  isLeftOut(request, `${options.basedir}/`) ? require.resolve('./empty.js') : resolve(request, options);
