/*
 * A lookup table from a role's id to its Chinese name and its two packaged pictures, a portrait
 * and a thumbnail. Callers index it with an id and must handle two gaps: an unknown id gives
 * undefined, and a known role may have "" in place of one picture. The pictures are spelled out
 * row by row because the React Native bundler resolves `require` only for literal paths, so a path
 * can't be put together from the id at run time.
 */
import type { PictureSource } from '@/ui/pictures/CachedImage';

/**
 * One row of the table. Both picture fields are required, so a new role has to state a missing
 * picture as "" and can't leave it out by oversight. In the present rows no role lacks both.
 */
interface RolePictures {
  /**
   * The name in Chinese, as written in the table; nothing here translates it.
   */
  name: string;
  /** The portrait; "" where there is none. */
  icon: PictureSource | '';
  /**
   * The small picture; "" for `psychics` and `robot_wolf`, which have just a portrait, while
   * `couples` is the reverse case with just a thumbnail. Test for "" before handing either field
   * to an image. The thumbnail files are named after the role's id, but many portrait files
   * aren't: `moon_wolf` has `thumbnail/moon_wolf.png` and `xueyue.png`. Take the path from the row
   * and don't derive one from the other.
   */
  thumbnail: PictureSource | '';
}

/** The packaged pictures by role id. A role that only the server knows has no row. */
export const zuvovereRolesThumbnail: Readonly<Record<string, RolePictures | undefined>> = {
  moon_wolf: {
    name: '血月使徒',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/xueyue.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/moon_wolf.png'),
  },
  snow_wolf: {
    name: '雪狼',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/xuelang.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/snow_wolf.png'),
  },
  zuvovere_beauty: {
    name: '狼美人',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/langmei.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/zuvovere_beauty.png'),
  },
  zuvovere: {
    name: '狼人',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/langren.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/zuvovere.png'),
  },
  zuvovere_king: {
    name: '白狼王',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/bailang.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/zuvovere_king.png'),
  },
  black_zuvovere_king: {
    name: '黑狼王',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/heilang.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/black_zuvovere_king.png'),
  },
  demon: {
    name: '恶魔',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/emo.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/demon.png'),
  },
  idiot: {
    name: '白痴',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/baichi.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/idiot.png'),
  },
  hybrid: {
    name: '混血儿',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/hunxue.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/hybrid.png'),
  },
  devil_hunter: {
    name: '狩魔人',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/liemo.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/devil_hunter.png'),
  },
  dreamer: {
    name: '摄梦人',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/shemeng.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/dreamer.png'),
  },
  seer: {
    name: '预言家',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/yuyan.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/seer.png'),
  },
  witch: {
    name: '女巫',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/nvwu.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/witch.png'),
  },
  hunter: {
    name: '猎人',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/lieren.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/hunter.png'),
  },
  people: {
    name: '平民',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/min.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/people.png'),
  },
  guard: {
    name: '守卫',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/shouwei.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/guard.png'),
  },
  cupid: {
    name: '爱神',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/aishen.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/cupid.png'),
  },
  magician: {
    name: '魔术师',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/moshu.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/magician.png'),
  },
  knight: {
    name: '骑士',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/qishi.png'),
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/knight.png'),
  },
  couples: {
    name: '情侣',
    icon: '',
    thumbnail: require('@assets/img/zuvovere/zuvovereHelp/roles/thumbnail/couples.png'),
  },
  psychics: {
    name: '通灵师',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/psychics.png'),
    thumbnail: '',
  },
  robot_wolf: {
    name: '机械狼',
    icon: require('@assets/img/zuvovere/zuvovereHelp/roles/robot_wolf.png'),
    thumbnail: '',
  },
};
