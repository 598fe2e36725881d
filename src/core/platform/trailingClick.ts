/** For a tap that a gesture has recognised. A device sends nothing after it. */
export function dropTrailingClick(): void {}
