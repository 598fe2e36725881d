/*
 * Opens the video panel for a video with a key and thumbnail, and for one that has only a title,
 * as when it was deleted. Opener supplies visible and the close function.
 */
import type { YoutubeVideo } from '@/features/square/shared/youtube/YoutubeIframe';
import { YoutubeModal } from '@/shell/app/overlays/video/YoutubeModal';
import { Opener } from '../Opener';
import { pictures } from '../pictures';

export const title = '视频面板';

const example = (youtube: YoutubeVideo) => () => (
  <Opener>
    {({ visible, close }) => <YoutubeModal visible={visible} onClose={close} youtube={youtube} />}
  </Opener>
);

export const examples = {
  // Without the way to YouTube its thumbnail stays.
  动画短片: example({
    key: 'aqz-KE-bpKQ',
    title: '开源动画短片：兔子的一天',
    thumbnail_url: pictures.photo('film', 480, 360).uri,
  }),
  没有视频: example({ title: '视频已被删除' }),
};
