// Whole journeys, some with a map that a machine without graphics draws by hand.
jest.setTimeout(240_000)
