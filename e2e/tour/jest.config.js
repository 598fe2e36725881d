const { availableParallelism } = require('node:os');

module.exports = {
  ...require('../jest.config'),
  rootDir: '../..',
  testMatch: ['<rootDir>/e2e/tour/tour.ts'],
  maxConcurrency: Number(process.env.TOUR_LANES) || Math.max(availableParallelism() - 2, 2),
};
