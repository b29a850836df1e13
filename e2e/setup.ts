// Whole journeys, some with a map that a machine without graphics draws by hand.
jest.setTimeout(240_000)

// A screen that stalls while it slides in looks as if it stood still, so a press can miss. The first failure is printed.
jest.retryTimes(1, { logErrorsBeforeRetry: true })
