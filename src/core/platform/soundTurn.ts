let silenceLast: (() => void) | undefined;

/**
 * Whatever begins to sound calls this, and silences what sounded before. `silence` stops the new sound in its turn;
 * the host's sounds, which end by themselves, need none.
 */
export function takeSoundTurn(silence?: () => void): void {
  const last = silenceLast;
  silenceLast = silence;
  if (last !== silence) last?.();
}
