const app = require('../jest.config');

module.exports = {
  ...app,
  rootDir: '..',
  roots: ['<rootDir>/bench'],
  testMatch: ['**/bench/all.ts'],
  testPathIgnorePatterns: [],
  testTimeout: 300000,
  reporters: ['<rootDir>/bench/reporter.js'],
};
