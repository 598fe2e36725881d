/** Phones draw vector text in the system's font; a browser would take one with serifs. */
export function setVectorTextFont(): void {
  const style = document.createElement('style');
  style.textContent = 'svg { font-family: -apple-system, "Segoe UI", Roboto, Helvetica, Arial, sans-serif }';
  document.head.append(style);
}
