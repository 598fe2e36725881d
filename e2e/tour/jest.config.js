const { availableParallelism } = require('node:os');

module.exports = {
  ...require('../jest.config'),
  rootDir: '../..',
  testMatch: ['<rootDir>/e2e/tour/tour.ts'],
  // Only what fails is worth a line.
  verbose: false,
  maxConcurrency: Number(process.env.TOUR_LANES) || Math.max(availableParallelism() - 2, 2),
};
