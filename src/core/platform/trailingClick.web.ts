/** A browser follows a finger's tap with a click, on whatever the tap's action has put under the finger by then. */
export function dropTrailingClick(): void {
  const watching = new AbortController();
  const options = { signal: watching.signal, capture: true };
  const drop = (click: Event) => {
    click.stopPropagation();
    watching.abort();
  };
  window.addEventListener('click', drop, options);
  // If no click came, the next one is the user's own.
  for (const start of ['pointerdown', 'keydown'])
    window.addEventListener(start, () => watching.abort(), options);
}
