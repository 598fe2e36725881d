/** The `code` of an answer, from the service or the host. */
export const SUCCESS = 1000;
export const BALANCE_TOO_LOW = 1008;
