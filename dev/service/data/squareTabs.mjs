const feeds = '/feed/list';

/** The tabs of the square: those that the app has built in, its topics and the anonymous board. */
export const squareTabs = [
  { title: '推荐', type: 'recommend', api: `${feeds}/recommend_list`, cellType: 'default' },
  { title: '最新', type: 'newest', api: `${feeds}/public`, cellType: 'default', showToTourist: true },
  { title: '关注', type: 'follow', api: `${feeds}/follows`, cellType: 'follow' },
  { title: '话题', type: 'subject', api: '', cellType: 'default' },
  {
    title: '好声音',
    type: 'goodVoice',
    api: `${feeds}/public`,
    cellType: 'goodVoice',
    extraParams: { feed_type: 2 },
  },
  { title: '视频', type: 'video', api: `${feeds}/public`, cellType: 'video', extraParams: { feed_type: 3 } },
  { title: '树洞', type: 'treeHole', api: '/feed/tree_hole/list', cellType: 'default' },
];
