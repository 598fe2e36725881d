/**
 * Safari follows a script's click on a file field only while it handles a tap, and the app asks for a picture once
 * the tapped sheet has closed. `showPicker` may come up to five seconds later, and its failure reaches the app.
 */
export function openLateFileChoosers(): void {
  const { dispatchEvent } = HTMLInputElement.prototype;
  HTMLInputElement.prototype.dispatchEvent = function (event) {
    if (this.type !== 'file' || event.type !== 'click') return dispatchEvent.call(this, event);
    this.showPicker();
    return true;
  };
}
