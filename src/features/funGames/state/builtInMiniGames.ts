import { settings } from '@/constants/settings';

/** A small game for two, as the server sends it; screens read `type`, `name` and `icon`. */
export interface MiniGame {
  type: string;
  name?: string;
  icon?: string;
  /** relative address of its help page */
  help?: string;
  game_bg?: string;
  /** its package */
  download?: string;
  icon_v1?: string;
  little_bg?: string;
  /** ways of playing */
  label?: string[];
  /** can be played alone */
  single?: boolean;
}

type Row = [name: string, icon: string, background: number, folder: string, stamp: string, single?: boolean];

/** An icon below "/games/" lies with the game's files, the others with the app's pictures. */
const rows: { [type: string]: Row } = {
  game_animal_pagoda: ['动物塔', '/game/icons/animal_pagoda.png', 1, 'animal_pagoda', '2018112801', false],
  game_animal_fight: ['斗兽棋', '/game/icons/animal_v0711.png', 1, 'animal', '2018071301'],
  game_golden_miner: ['黄金矿工', '/game/icons/golden_miner_v0725.png', 3, 'golden_miner', '2018072701'],
  game_link_double: ['连连看', '/game/icons/link_double.png', 4, 'link_double', '2018072001', true],
  game_octopus_fly: ['进击的章鱼', '/game/icons/octopus_fly.png', 2, 'octopus_fly', '2018090801', false],
  game_fire_open: ['火力全开', '/games/help/fire_open/icon.png', 6, 'fire_open', '2018081001', false],
  game_flip_chess: ['翻转棋', '/game/icons/flip_chess.png', 5, 'flip_chess', '2018081001', false],
  game_link_chat: ['缘份聊天', '/game/icons/link_chat.png', 1, 'link_chat', '2018051102'],
  game_tetris: ['俄罗斯方块', '/game/icons/tetris.png', 3, 'tetris', '2018081001'],
  game_link_five: ['五子棋', '/game/icons/five.png', 5, 'five', '2018071301', true],
  game_jumps: ['跳一跳', '/games/jumps/icons/icon.png', 3, 'jumps', '2018070301'],
  game_hit_bricks: ['打砖块', '/game/icons/hit_bricks.png', 2, 'hit_bricks', '2018070301', true],
  game_rabbit: ['疯狂兔子', '/games/rabbit/icons/icon.png', 5, 'rabbit', '2018072701'],
  game_double_beat: ['教室大战', '/game/icons/double_beat.png', 1, 'double_beat', '2018070301'],
  game_catch_thief: ['狼人快跑', '/game/icons/police2.png', 1, 'police', '2018070307'],
  game_basketball: ['Corvelle', '/game/icons/basketball.png', 5, 'basketball', '2018070301'],
  game_cat_dog_fight: ['猫狗大战', '/games/cat_dog_fight/icons/icon.png', 6, 'cat_dog_fight', '2018070301'],
};

const assets = settings.cdnHost;

/** The games that the app knows before the server has told its own. */
export const builtInMiniGames: readonly MiniGame[] = Object.entries(rows).map(
  ([type, [name, icon, background, folder, stamp, single]]) => ({
    type,
    name,
    icon: `${icon.startsWith('/games/') ? assets : settings.imageHost}${icon}`,
    help: `/gamehelp?id=${type}`,
    game_bg: `${assets}/game/icons/${folder}_bg.png`,
    download: `${assets}/game/${folder}/${stamp}/${type}.zip`,
    icon_v1: `${assets}/game/icons/${folder}_v1.png`,
    little_bg: `${assets}/game/icons/little_bg_${background}.png`,
    label: single ? ['1v1对战', '单机挑战'] : ['1v1对战'],
    ...(single !== undefined && { single }),
  }),
);
