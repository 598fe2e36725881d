/**
 * Tells of an error that was caught so that the user can go on. A developer sees it like one that nobody caught,
 * and it fails tests, tour and device drawing; a release build ignores it.
 */
export const reportFault = (error: unknown): void => ErrorUtils.getGlobalHandler()(error, false);
