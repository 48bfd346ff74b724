// As for the journeys. A test that passes only the second time is printed with its failure: mend it.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
