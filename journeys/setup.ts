jest.setTimeout(180_000);
// Each of these has the whole machine to wait for; what fails once is printed, and tried once more.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
