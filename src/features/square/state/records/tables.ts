/** Names of the feed's lists. */
export const momentListType = {
  hot: 'hot',
  subject: 'subject',
  recommend: 'recommend',
  /** for administrators only */
  aiRecommend: 'aiRecommend',
  newest: 'newest',
  /** also the style of every audio post's text */
  goodVoice: 'goodVoice',
  follow: 'follow',
  friend: 'friend',
  favorite: 'favorite',
  details: 'details',
  video: 'video',
  /** What is published from it goes to the anonymous board. */
  treeHole: 'treeHole',
} as const;

/** What an item of the square is. */
export const feedDataType = { normal: 1, people: 2, hashtag: 3 } as const;

export const squareExtraActionTypes = {
  UPDATE_SIGN_UP_RECRUIT: 'UPDATE_SIGN_UP_RECRUIT',
  UPDATE_NOTIFY_FROM_USER_RECRUIT: 'UPDATE_NOTIFY_FROM_USER_RECRUIT',
  UPDATE_NOTIFY_FROM_USER_RECRUIT_VISIBLE: 'UPDATE_NOTIFY_FROM_USER_RECRUIT_VISIBLE',
  UPDATE_VIEWED_VIDEO_IDS: 'UPDATE_VIEWED_VIDEO_IDS',
} as const;
