export const reportFault = (error: unknown): void => window.reportError(error);
