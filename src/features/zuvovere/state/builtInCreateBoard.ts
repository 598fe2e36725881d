/*
 * Holds a constant list of boards and their plays in the shape of the server's catalogue, for use
 * before the server has answered. Small helpers build the rows: `picture` makes an address,
 * `pictures` a pair of them for the two scripts, and `play` a whole entry with its defaults. Order
 * carries meaning here, because the create form takes the first board and its first creatable play
 * as defaults; with the novice board left out, that is `simple_6` on `advanced`. The key of the
 * novice board must stay equal to NOVICE, by which the form recognises it.
 */
import { OrderedMap } from 'immutable';
import { settings } from '@/constants/settings';
import type { BoardWolfType, CreateBoard } from './catalogue';

/**
 * An empty name gives an empty address and not one ending in "/.png", so ServerPicture requests
 * nothing and shows its fallback. The name 'zuvovere_simple6' becomes
 * /wolf/create/zuvovere_simple6.png on the picture host, and its traditional partner ends in
 * zuvovere_simple6_f.png.
 */
const picture = (name: string) => (name ? `${settings.cdnHost}/wolf/create/${name}.png` : '');

/** The picture's name for simplified Chinese, and that for traditional Chinese where it isn't the same with "_f". */
const pictures = (name: string, traditional = name && `${name}_f`) => ({
  background: picture(name),
  background_tw: picture(traditional),
});

/**
 * Plays are shown and creatable unless `rest`, spread last, says otherwise: `bear_play` sets
 * `show` to false and can still be created. The type alone does not identify a play, as three
 * entries are `high_king` and differ by `child_type`, which the first of them lacks. The first of
 * `option_levels` is the limit a new room starts with, so [8, 50, 100] preselects 8, while the
 * empty list of `undercover` leaves only "no limit".
 */
const play = (
  type: string,
  name: string,
  min_level: number,
  option_levels: readonly number[],
  look: ReturnType<typeof pictures>,
  rest: Partial<BoardWolfType> = {},
): BoardWolfType => ({ type, name, ...look, min_level, show: true, creatable: true, option_levels, ...rest });

/** What can be played, board by board, until the server's boards arrive. */
export const builtInCreateBoard = OrderedMap<string, CreateBoard>([
  [
    'novice',
    {
      title: '新手场',
      ...pictures(''),
      wolf_types: [
        play('pre_simple_new', '6人猎人局', 1, [1, 5, 10], pictures('zhuye_banzi_xsc1')),
        play('pre_simple', '6-10人局', 1, [1, 5, 10], pictures('zhuye_banzi_xsc2')),
      ],
    },
  ],
  [
    'advanced',
    {
      title: '进阶场',
      ...pictures('zhuye_banzi_jjiec'),
      wolf_types: [
        play('simple_6', '6人守卫局', 3, [3, 10, 20], pictures('zuvovere_simple6')),
        play('simple_9', '9人屠边局', 5, [5, 15, 25], pictures('zuvovere_simple9')),
        play('simple_10', '10人雪狼局', 5, [5, 15, 25], pictures('zuvovere_simple10')),
        play('normal', '12人爱神', 8, [8, 30, 60], pictures('zuvovere_cupid')),
      ],
    },
  ],
  [
    'entertainment',
    {
      title: '娱乐场',
      ...pictures('zhuye_banzi_ylc'),
      wolf_types: [
        play('simple_7', '7人生还者', 3, [3, 10, 20], pictures('zuvovere_simple7')),
        play('simple_8', '8人末日狂徒', 3, [3, 10, 20], pictures('zuvovere_simple8')),
        play('hunters', '10人猎杀对决', 3, [3, 10, 20], pictures('zuvovere_10_hunters')),
      ],
    },
  ],
  [
    'arena',
    {
      title: '竞技场',
      ...pictures('wolf_home_gargoyle_play_j', 'wolf_home_gargoyle_play_f'),
      wolf_types: [
        play(
          'holygirl_play',
          '12人圣灵少女',
          8,
          [8, 50, 100],
          pictures('zuvovere_holygirl_play_j', 'zuvovere_holygirl_play_f'),
        ),
        play(
          'gargoyle_play',
          '石像鬼守墓人',
          8,
          [8, 50, 100],
          pictures('zuvovere_gargoyle_play', 'zuvovere_gargoyle_play'),
        ),
        play(
          'double_bear_play',
          '双熊来袭',
          8,
          [8, 50, 100],
          pictures('double_bear_play_j', 'double_bear_play_f'),
        ),
        play('bear_play', '熊王来袭', 8, [8, 50, 100], pictures('bear_play_j', 'bear_play_f'), {
          show: false,
        }),
        play('swordman_play', '午夜惊魂', 8, [8, 50, 100], pictures('swordman_play_j', 'swordman_play_f'), {
          show: false,
        }),
        play('high_king', '12人白狼王', 8, [8, 50, 100], pictures('zuvovere_hing_king')),
        play('high_king', '12人白痴局', 8, [8, 50, 100], pictures('zuvovere_idiots'), {
          child_type: 'idiot',
        }),
        play('high_king', '血月猎杀局', 8, [8, 50, 100], pictures('zuvovere_moon'), {
          child_type: 'moon_wolf',
          show: false,
        }),
      ],
    },
  ],
  [
    'undercover',
    {
      title: '谁是卧底',
      ...pictures('zhuye_banzi_sswd'),
      wolf_types: [play('undercover', '谁是卧底6人局', 0, [], pictures('zhuye_banzi_sswd'))],
    },
  ],
]);
