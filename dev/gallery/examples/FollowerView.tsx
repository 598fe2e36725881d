/*
 * Feeds the same three counters to both examples, so any difference between them comes from
 * isMySelf alone.
 */
import { FollowerView } from '@/features/profile/me/FollowerView';
import { Wide } from '../Wide';

export const title = '粉丝与关注';

const Feeddatas = { follower_count: 1702, follow_count: 383, be_like_post_count: 5210 };

export const examples = {
  自己: () => (
    <Wide>
      <FollowerView Feeddatas={Feeddatas} isMySelf />
    </Wide>
  ),
  别人: () => (
    <Wide>
      <FollowerView Feeddatas={Feeddatas} />
    </Wide>
  ),
};
