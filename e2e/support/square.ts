import type { Device } from './device';
import { scrollUntil } from './lists';
import { worded } from './worded';

type Phone = Pick<Device, 'page'>;

/** This home loads the server's tabs of the square; its guide has been seen. */
export const withServerTabs = {
  home: 'tabbed',
  stored: { ON_FINISH_GUIDE_STYLE: { finished: true } },
} as const;

/** Turns to one of the square's tabs or topics; tabs that the server sets may still be on their way. */
export const turnTo = ({ page }: Phone, title: string) =>
  page
    .getByRole('tab', { name: worded(title), exact: true })
    .filter({ visible: true })
    .first()
    .click();

/** The list of a tab, by the tab's type. */
export const feedOf = ({ page }: Phone, type = 'newest') => page.getByTestId(`square-${type}`);

/** Scrolls a tab's list until a post with this text is drawn, and answers its cell. */
export async function findPost(phone: Phone, text: string, type = 'newest') {
  const feed = feedOf(phone, type);
  const post = feed.getByTestId('post').filter({ hasText: text }).first();
  await feed.getByTestId('post').first().waitFor();
  await scrollUntil(phone, `square-${type}`, async () => (await post.count()) > 0);
  await post.evaluate((cell) => {
    const list = cell.closest('[data-testid^="square-"]');
    list?.scrollBy(0, cell.getBoundingClientRect().top - list.getBoundingClientRect().top);
  });
  return post;
}
