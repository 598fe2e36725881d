/** Runs a step whose failure must not stop its caller, such as a message to the host. */
export function guarded(step: () => void): void {
  try {
    step();
  } catch {
    // the caller goes on without it
  }
}
