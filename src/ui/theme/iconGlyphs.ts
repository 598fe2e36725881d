// Written by `npm run artwork` from artwork/glyphs.json; change it there.

/** Characters of the icon font "iconfont". */
export const iconGlyphs = {
  /** Search, inside or beside a field. */
  search: '\ue600',
  /** Left of a list row that names no icon of its own. */
  item: '\ue602',
  /** Small arrow: more behind this text or button. */
  smallArrow: '\ue604',
  /** Red dot: something new. */
  redDot: '\ue608',
  /** End of a row that opens at a higher level. */
  rowLock: '\ue609',
  /** Mark all as read. */
  allRead: '\ue60a',
  /** Room type locked by level. */
  gateLock: '\ue60f',
  /** Play mark on a video's cover. */
  playMark: '\ue610',
  /** Back. */
  back: '\ue611',
  /** Opens a choice, in sign-in forms. */
  choose: '\ue612',
  /** Badge that one character is written on. */
  badge: '\ue617',
  /** Close. */
  close: '\ue61a',
  /** Chosen row. */
  check: '\ue61c',
  /** Delete. */
  delete: '\ue61f',
  /** The sound could not be played. */
  playFailed: '\ue622',
  /** New topic. */
  newTopic: '\ue623',
  /** More of the same, after a text. */
  more: '\ue624',
  /** Popular topic. */
  hotTopic: '\ue625',
  /** Search bar that is a button. */
  searchBar: '\ue626',
  /** Popularity; heading of what is popular. */
  hot: '\ue629',
  /** A place. */
  place: '\ue62a',
  /** Load the page again. */
  reload: '\ue631',
  /** Clear a field; close a video. */
  clear: '\ue633',
  /** Right arrow at a card's edge. */
  rightArrow: '\ue636',
  /** A family, among search results. */
  family: '\ue639',
  /** Tile that adds a photo, drawn as large as the tile. */
  addPhoto: '\ue63c',
  /** Back to the top, and load again. */
  toTop: '\ue63d',
  /** Answer a comment. */
  reply: '\ue63e',
  /** The exact address. */
  address: '\ue63f',
  /** Edit. */
  edit: '\ue643',
  /** Instructions. */
  help: '\ue649',
  /** Like: not given yet. */
  like: '\ue64d',
  /** Full disc: ground of another glyph, or an ornament. */
  disc: '\ue64f',
  /** Post pinned to the top of a profile. */
  pinnedPost: '\ue650',
  /** Clear the field; take a photo away. */
  remove: '\ue653',
  /** Check box, ticked. */
  boxOn: '\ue654',
  /** Done; chosen. */
  success: '\ue655',
  /** Large sign of an empty list. */
  empty: '\ue656',
  /** Who may see this post. */
  visibility: '\ue657',
  /** A topic without a picture. */
  topic: '\ue65a',
  /** Locked by a password or a level. */
  lock: '\ue65c',
  /** Before the words for a pinned room. */
  pinLabel: '\ue65f',
  /** Not reached. */
  cross: '\ue660',
  /** A picture that did not load. */
  pictureError: '\ue664',
  /** Number of a room, on a post. */
  room: '\ue667',
  /** Pinned room. */
  pinned: '\ue66a',
  /** Number of a room. */
  roomNumber: '\ue66b',
  /** Figures of a room. */
  statistics: '\ue66c',
  /** Opens the menu of the messages tab. */
  menu: '\ue66d',
  /** Number of people. */
  people: '\ue66e',
  /** More actions. */
  moreActions: '\ue66f',
  /** More actions on a post. */
  postActions: '\ue670',
  /** Share. */
  share: '\ue672',
  /** Like: given; number of likes. */
  liked: '\ue673',
  /** Clear the list. */
  clearAll: '\ue674',
  /** What the app may use. */
  permission: '\ue676',
  /** Waits for its turn. */
  waiting: '\ue67e',
  /** Check box, empty. */
  boxOff: '\ue69b',
  /** Right arrow at the end of a row. */
  arrow: '\ue6a7',
  /** Official topic. */
  official: '\ue6a9',
  /** Show others; try again. */
  refresh: '\ue6c7',
  /** Repair tool. */
  repair: '\ue6d3',
  /** Group chat. */
  groupChat: '\ue6d6',
  /** Popularity of a room. */
  popularity: '\ue6e3',
  /** Get more diamonds or coins. */
  plus: '\ue6f1',
  /** About this pet. */
  info: '\ue6fa',
  /** Where a user is. */
  location: '\ue762',
  /** Voice introduction: playing. */
  voicePause: '\ue7cb',
  /** Voice introduction: not playing. */
  voicePlay: '\ue7cd',
  /** Song: playing. */
  songPause: '\ue7d2',
  /** Song: not playing. */
  songPlay: '\ue801',
  /** Pick a picture for a new family. */
  addPicture: '\ue8bf',
  /** A user, among search results; number of people in a room. */
  person: '\ue8e9',
  /** Chosen one, in a list of choices. */
  chosen: '\ue92c',
  /** Not chosen. */
  notChosen: '\ue92d',
} as const;
