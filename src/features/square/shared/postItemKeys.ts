/** What can be done with a post: items of the bar under it, of a video's side bar and of its page's tabs. */
export const postItemKeys = {
  share: 'share',
  message: 'message',
  praise: 'praise',
  /** No item: the icon of `praise` on a liked post. */
  praiseHighlight: 'praiseHighlight',
  gift: 'gift',
  headphone: 'headphone',
  browse: 'browse',
  edit: 'edit',
  send: 'send',
  production: 'production',
  /** No item: the icon of `collect` on a favourite. */
  collected: 'collected',
  collect: 'collect',
  more: 'more',
} as const;

export type PostItemKey = keyof typeof postItemKeys;

export const postItemIcons = {
  message: require('@assets/img/square/message.png'),
  praise: require('@assets/img/square/praise.png'),
  praiseHighlight: require('@assets/img/square/praiseHighlight.png'),
  gift: require('@assets/img/square/gift.png'),
  headphone: require('@assets/img/square/headphone.png'),
  edit: require('@assets/img/square/edit.png'),
  send: require('@assets/img/square/send.png'),
} satisfies Partial<Record<PostItemKey, number>>;
