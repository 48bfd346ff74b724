/** By importing package: what it brings along and the app never calls. The bundle gets an empty module instead. */
const LEFT_OUT = [
  [
    /[\\/]@sentry[\\/]browser[\\/]/,
    /^@sentry-internal\/(replay|replay-canvas|feedback)$|^\.\/feedback(Sync|Async)\.js$/,
  ],
  [/[\\/]zod[\\/]/, /\/locales\/index\.c?js$/],
];

exports.isLeftOut = (name, importer) =>
  LEFT_OUT.some(([importers, names]) => names.test(name) && importers.test(importer));
