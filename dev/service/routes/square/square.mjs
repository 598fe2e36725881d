/*
 * Draws the badges of official accounts, the page with the ten most liked posts that have audio,
 * and a fixed description of a video. These answers are pictures, a page and plain objects, each
 * made for its own route. The ranking reads the same stored posts as the feed, so new recordings
 * can enter it.
 */
import { posts } from '../../data/posts.mjs';
import { Answer, page, svgAnswer } from '../../lib/answers.mjs';

import { svg } from '../../lib/drawing.mjs';

/**
 * Called once per route when the module loads, and gives back the handler that draws on each
 * request. The text goes into the markup as it is, so it must not contain characters such as `<`
 * or `&`.
 */
const badge = (text) => () =>
  svgAnswer(
    svg(
      351,
      60,
      `<linearGradient id="g"><stop stop-color="#8f86ff"/><stop offset="1" stop-color="#ef58ff"/></linearGradient>
<rect width="351" height="60" rx="30" fill="url(#g)"/><circle cx="36" cy="30" r="18" fill="#fff"/>
<path d="M27 30l7 7 12-13" fill="none" stroke="#8f86ff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
<text x="198" y="44" font-family="Noto Sans CJK SC,sans-serif" font-size="40" font-weight="700" text-anchor="middle" fill="#fff">${text}</text>`,
    ),
  );

/** What the square shows that doesn't come from the feed's own endpoints. */
export default {
  'GET /official/zh.svg': badge('zoz 官方账号'),
  'GET /official/tw.svg': badge('zoz 官方帳號'),
  'GET /rank/best_audio': ({ state }) =>
    page(
      '好声音榜',
      posts(state)
        .list.filter(({ post }) => post.audios.length > 0)
        .sort((a, b) => b.base.likes - a.base.likes)
        .slice(0, 10)
        .map(
          ({ post, base }, place) =>
            `<div class="card"><b>${place + 1}. ${post.audios[0].song_name}</b><p>${post.poster.name} · ${base.likes} 赞</p></div>`,
        )
        .join(''),
    ),
  /** Stands for the video site's public endpoint: no envelope, and an id that begins with "missing" is unknown. */
  'GET /oembed': ({ query }) =>
    query.url?.includes('v=missing')
      ? new Answer('Not Found', { status: 404, type: 'text/plain' })
      : new Answer({
          title: '开源动画短片：兔子的一天',
          author_name: '开源动画',
          provider_name: 'YouTube',
          thumbnail_url: '/img/photo/cinema-480x360.svg',
        }),
};
