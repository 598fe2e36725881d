/** A dialog takes the focus when it opens, which browsers would frame in black; a text field has its caret. */
export function hideFocusRings(): void {
  const style = document.createElement('style');
  style.textContent =
    '[role="dialog"]:focus, [role="dialog"] :focus, textarea:focus, input:focus { outline: none }';
  document.head.append(style);
}
