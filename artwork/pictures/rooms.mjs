import { cover, icon, white } from '../kit.mjs';

/** Signs on the coloured badge that tells what a user is playing; they have the colour of the badge's text. */
const signs = [
  ['ic_type_zuvovere', 'moon-stars', '#333333', 'zuvovere'],
  ['ic_type_clocktower', 'castle-turret', '#DBDBF3', 'clock tower'],
  ['hig_ludo', 'dice-five', white, 'flying chess'],
  ['iconTypeFM', 'radio', white, 'FM'],
  ['ic_higRocket', 'rocket-launch', white, 'rocket'],
  ['iconTypeSolo', 'microphone-stage', white, 'sing for the mic'],
  ['icon_scene', 'mask-happy', white, 'scenes'],
  ['ic_type_audio', 'microphone', white, 'voice room'],
  ['ic_type_video', 'monitor-play', white, 'cinema and live'],
  ['ic_type_privaty', 'lock-simple', white, 'private room'],
  ['iconTypeUndercover', 'detective', white, 'undercover'],
  ['iconTypeGameHall', 'game-controller', white, 'games hall'],
  ['zhuangqiu_icon', 'number-circle-eight', white, 'pool challenge'],
  ['sud_hig', 'trophy', white, 'championship'],
  ['voravu_room_icon', 'crown-simple', '#5D556B', 'Voravu'],
  ['icon_type_vexor', 'sword', white, 'Vexor'],
];

/** Pictures that stand for a room which has no cover of its own. */
const covers = [
  ['profile/mini_game_profile', 'sky', 'video-game', 'a mini game'],
  ['profile/undercover_profile', 'green', 'detective', 'undercover'],
  ['profile/solo_sing', 'violet', 'microphone', 'sing for the mic'],
  ['profile/hig_rocket', 'sky', 'rocket', 'rocket'],
  ['profile/clocktower', ['#8E8FD6', '#4A4B8F'], 'castle', 'clock tower'],
  ['profile/zuvovere_profile', 'night', 'wolf', 'zuvovere'],
  ['voice/defaultIcon/default_header_ic', 'party', 'headphone', 'a voice room'],
  ['ico_family_default', 'warm', 'houses', 'a family'],
];

export const rooms = [
  ...signs.map(([name, sign, paint, what]) => [
    name,
    40,
    40,
    `Sign of a room type: ${what}`,
    () => icon(sign, 20, 20, 40, paint),
  ]),
  ...covers.map(([name, paint, sign, what]) => [
    name,
    200,
    200,
    `Cover when there is none: ${what}`,
    () => cover(200, 200, paint, sign),
  ]),
];
