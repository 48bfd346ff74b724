/** Library code that the app never calls, by the package that imports it. The bundle contains an empty module instead. */
const LEFT_OUT = [
  [
    /[\\/]@sentry[\\/]browser[\\/]/,
    /^@sentry-internal\/(replay|replay-canvas|feedback)$|^\.\/feedback(Sync|Async)\.js$/,
  ],
  [/[\\/]zod[\\/]/, /\/locales\/index\.c?js$/],
];

exports.isLeftOut = (name, importer) =>
  LEFT_OUT.some(([importers, names]) => names.test(name) && importers.test(importer));
