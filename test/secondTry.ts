// In CI, runs a failed test once more, as the browser tests do. If the second run passes, the error of the first run is still
// printed, so that it can be fixed.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
