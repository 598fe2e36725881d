/** A dialog takes the focus when it opens, which browsers would frame in black. */
export function hideFocusRings(): void {
  const style = document.createElement('style');
  style.textContent = '[role="dialog"]:focus, [role="dialog"] :focus { outline: none }';
  document.head.append(style);
}
