import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accounts, touristToken } from './data/accounts.mjs';
import { useService } from './lib/testClient.mjs';

const { ask, get, post } = useService();

test('the newest posts page on to their end without a repeat, and show all kinds', async () => {
  const seen = new Map();
  let from = '';
  let pages = 0;
  while (from !== 0) {
    const page = await get('/feed/list/public', { from, limit: 100, comment_limit: 0 }, accounts.heavy.token);
    for (const item of page.datas) {
      assert.ok(!seen.has(item._id));
      seen.set(item._id, item);
    }
    from = page.to;
    pages += 1;
  }
  assert.ok(pages > 9);
  const all = [...seen.values()];
  assert.deepEqual([...new Set(all.map(({ feed_type }) => feed_type))].sort(), [1, 2, 3]);
  for (const card of ['room_id', 'gid', 'golden_wedding'])
    assert.ok(all.some(({ addon_data }) => addon_data?.[card]));
  assert.ok(all.some(({ outsideInfo }) => outsideInfo?.key));
});

test('a like, a favourite and a follow are there on the next request, for this user alone', async () => {
  const [first] = (await get('/feed/list/public', { limit: 1 })).datas;
  const { _id: post_id, poster } = first;
  await post('/feed/like/add', { post_id });
  await post('/feed/like/add', { post_id });
  await post('/feed/favorite/add', { post_id });
  await post(first.is_followed ? '/feed/follower/remove' : '/feed/follower/add', { user_id: poster.user_id });

  const mine = (await get('/feed/post/get', { post_id })).post;
  const theirs = (await get('/feed/post/get', { post_id }, accounts.heavy.token)).post;
  assert.deepEqual([mine.is_liked, mine.is_favorite, theirs.is_liked], [true, true, false]);
  assert.deepEqual([mine.is_followed, mine.likes.count], [!first.is_followed, first.likes.count + 1]);
  assert.deepEqual(
    (await get('/feed/favorite/list')).posts.map(({ _id }) => _id),
    [post_id],
  );
  const likers = await get('/feed/userlist/postlike', { content_id: post_id });
  assert.deepEqual([likers.total, likers.datas[0].name], [mine.likes.count, '爱笑的小鹿']);
  assert.notEqual((await ask('POST', '/feed/like/add', { post_id }, touristToken)).code, 1000);
});

test('a post is written, commented on, answered, edited, hidden and deleted', async () => {
  const { _id: post_id } = (
    await post('/feed/post/add', { text: '大家好', subjects: [{ name: '交友扩列' }] })
  ).post;
  const newest = async (token) => (await get('/feed/list/public', { limit: 1 }, token)).datas[0];
  assert.equal((await newest(accounts.heavy.token))._id, post_id);

  const { new_comment_id } = await post(
    '/feed/comment/add',
    { post_id, text: '你好呀' },
    accounts.heavy.token,
  );
  await post('/feed/comment/add', { comment_id: new_comment_id, text: '嗨' });
  await post('/feed/comment/like/add', { comment_id: new_comment_id });
  const [comment] = (await get('/feed/comment/list/post', { post_id })).datas;
  assert.deepEqual(
    [comment.poster.name, comment.is_liked, comment.comments.datas[0].text],
    ['社交达人阿狸', true, '嗨'],
  );
  await post('/feed/comment/poster_remove', { comment_id: new_comment_id });
  assert.equal((await get('/feed/post/get', { post_id })).post.comments.count, 0);

  const { new_post } = await post('/feed/post/update', { post_id, text: '大家晚上好' });
  assert.deepEqual([new_post.text, new_post.subjects[0].name], ['大家晚上好', '交友扩列']);
  assert.notEqual((await ask('POST', '/feed/post/remove', { post_id }, accounts.heavy.token)).code, 1000);
  await post('/feed/post/change/showed_to', { post_id, showed_to: 5 });
  assert.notEqual((await newest(accounts.heavy.token))._id, post_id);
  assert.equal((await get('/feed/list/self', { limit: 1 })).datas[0]._id, post_id);
  await post('/feed/post/remove', { post_id });
  assert.equal((await ask('GET', '/feed/post/get', { post_id })).code, 1404);
});
