/** A room's name, or the note that stands for it: trimmed; null unless that leaves 4 to 10 units of text. */
export function checkedRoomName(typed: string): string | null {
  const name = typed.trim();
  return name.length >= 4 && name.length <= 10 ? name : null;
}
