/*
 * Static data for the help's home: seven tiles, each joining a type key to a Chinese text and a
 * packaged cover picture.
 */
import type { PictureSource } from '@/ui/pictures/CachedImage';

/**
 * These keys tell the tiles apart, so their values must stay distinct. A tile's `type` is declared
 * as a plain string, so the compiler won't catch a misspelt literal; use the constants.
 */
export const HELP_TYPE_VIDEO = 'HELP_TYPE_VIDEO';
export const HELP_TYPE_RULE = 'HELP_TYPE_RULE';
export const HELP_TYPE_ROLES = 'HELP_TYPE_ROLES';
export const HELP_TYPE_NEWBIE = 'HELP_TYPE_NEWBIE';
export const HELP_TYPE_RECREATION = 'HELP_TYPE_RECREATION';
export const HELP_TYPE_VOCABULARY = 'HELP_TYPE_VOCABULARY';
export const HELP_TYPE_ACHIEVEMENT = 'HELP_TYPE_ACHIEVEMENT';

/** The tiles of the help's home; `message` is also the title of the page that a tile opens. */
export const zuvovereHomeArray: readonly { type: string; message: string; cover: PictureSource }[] = [
  {
    type: HELP_TYPE_VIDEO,
    message: '视频宝典',
    cover: require('@assets/img/zuvovere/zuvovereHelp/video.png'),
  },
  { type: HELP_TYPE_RULE, message: '游戏规则', cover: require('@assets/img/zuvovere/zuvovereHelp/rule.png') },
  {
    type: HELP_TYPE_ROLES,
    message: '角色介绍',
    cover: require('@assets/img/zuvovere/zuvovereHelp/roles.png'),
  },
  {
    type: HELP_TYPE_NEWBIE,
    message: '新手介绍',
    cover: require('@assets/img/zuvovere/zuvovereHelp/newbie.png'),
  },
  {
    type: HELP_TYPE_RECREATION,
    message: '娱乐介绍',
    cover: require('@assets/img/zuvovere/zuvovereHelp/recreation.png'),
  },
  {
    type: HELP_TYPE_VOCABULARY,
    message: '专业术语',
    cover: require('@assets/img/zuvovere/zuvovereHelp/vocabulary.png'),
  },
  {
    type: HELP_TYPE_ACHIEVEMENT,
    message: '全部成就',
    cover: require('@assets/img/zuvovere/zuvovereHelp/achievement.png'),
  },
];
