import type { Device } from './device';
import { worded } from './worded';

const postId = (number: number) => `89e7fa475a6b7c8d${number.toString(16).padStart(8, '0')}`;

/** Posts that the stand-in service starts with; "own" ones are the ordinary account's. */
export const posts = {
  withPictures: postId(56),
  song: postId(36),
  anonymous: postId(90_000_002),
  own: postId(100_000),
  ownSong: postId(100_014),
  ownPrivateSong: postId(100_009),
};

export const tabOfPost = ({ page }: Pick<Device, 'page'>, name: string) =>
  page.getByRole('tab', { name: worded(new RegExp(`^${name}`)) }).last();

/** Leaves the crop view by one of its buttons. */
export async function endCrop({ page, text }: Device, button: '确定' | '取消' = '确定'): Promise<void> {
  await page.getByTestId('crop-frame').waitFor();
  await text(button).click();
  await page.getByTestId('crop-frame').waitFor({ state: 'detached' });
}

/** With the composer's sheet open: answers the album or the camera with these pictures of the app. */
export async function choosePictures({ page, text }: Device, option: string, names: string[]): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await text(option).click();
  await (await chooser).setFiles(names.map((name) => `assets/img/${name}.png`));
}
