/** Only the figures, and what broke. */
module.exports = class {
  onTestResult(_test, result) {
    if (result.failureMessage) console.error(result.failureMessage);
  }
};
