import type { Device } from './device';

/** The host hands the app a link to one of its screens. */
export const followLink = ({ push, address }: Device, name: string, query = '') =>
  push('app_goto', { url: `${address}/share?action=openRNPage&pageName=${name}${query && `&${query}`}` });

/** Closes the page that the host has opened. */
export const closeHostPage = ({ page }: Device) => page.locator('section.page .back').click();

/** Waits until the host shows a room, and leaves it. Answers what the app entered it with. */
export async function leaveRoom({ text, sentToHost }: Device): Promise<object> {
  await text('离开房间').waitFor();
  const entry = (await sentToHost('enterRoom')) as { params: object };
  await text('离开房间').click();
  return entry.params;
}
