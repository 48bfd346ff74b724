// In CI, a failed test runs again, like the browser tests. If it passes then, its first failure is still printed: fix it.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
