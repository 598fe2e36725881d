/** What a request fails with when the server answers an unsuccessful result code. */
export class CoustomError extends Error {
  override readonly name = 'CoustomError';

  constructor(
    message: string,
    readonly code: number,
    readonly data: unknown = {},
    readonly others: unknown = {},
  ) {
    super(message);
  }
}
