/** The lobby's catalogue: roles, room types and boards of the game. */

const role = (camp) => (type, name, introduction) => ({ type, name, camp, introduction, icon: '' });
const wolf = role('zuvovere');
const good = role('good');
const third = role('third');

export const roles = [
  wolf('zuvovere', '狼人', '每晚与队友一起选择一名玩家袭击。白天藏好身份，误导好人。'),
  wolf('zuvovere_king', '白狼王', '发言阶段可以自爆并带走一名玩家，随后直接入夜。'),
  wolf('black_zuvovere_king', '黑狼王', '被放逐或被猎枪带走时，可以开枪带走一名玩家。'),
  wolf('snow_wolf', '雪狼', '被预言家查验时显示为好人。'),
  wolf('moon_wolf', '血月使徒', '自爆后当晚所有好人的技能都失效。'),
  wolf('zuvovere_beauty', '狼美人', '每晚魅惑一名玩家，自己出局时对方一起出局。'),
  wolf('robot_wolf', '机械狼', '第一晚模仿一名玩家，获得与其相同的技能。'),
  good('seer', '预言家', '每晚查验一名玩家是好人还是狼人，白天报出查验带队。'),
  good('witch', '女巫', '有一瓶解药和一瓶毒药，每晚最多用一瓶。'),
  good('hunter', '猎人', '出局时可以开枪带走一名玩家，被毒死时不能开枪。'),
  good('guard', '守卫', '每晚守护一名玩家不被袭击，不能连续两晚守同一人。'),
  good('idiot', '白痴', '被放逐时翻牌免死，此后不能投票。'),
  good('knight', '骑士', '白天可以与一名玩家决斗：对方是狼人则对方出局，否则自己出局。'),
  good('magician', '魔术师', '每晚可以交换两名玩家的号码，当晚的技能随之互换。'),
  good('devil_hunter', '狩魔人', '从第二晚起每晚狩猎一人，猎中狼人则其出局。'),
  good('psychics', '通灵师', '每晚得知一名玩家的具体身份。'),
  good('people', '平民', '没有技能，靠发言和投票帮助好人获胜。'),
  third('cupid', '爱神', '第一晚连接两名情侣，情侣一方出局，另一方殉情。'),
];
const nameOf = { ...Object.fromEntries(roles.map(({ type, name }) => [type, name])), couples: '情侣' };

const slots = (text) =>
  text.split(' ').map((part) => {
    const [type, number = 1] = part.split(':');
    return { type, name: nameOf[type], cover: '', number: Number(number) };
  });

/** key, name, summary, mode, level, the good ones, the wolves, the rule of its own */
const roomType = ([key, name, summary, mode, min_level, person, wolves, introduction, other]) => {
  const [level, child_type = ''] = key.split('/');
  return {
    level,
    child_type,
    name,
    roles: summary,
    lable: mode === 'pair_6_10' && !name.startsWith('9') ? '屠城' : '屠边',
    police: name.startsWith('12'),
    cover: '',
    min_level,
    mode,
    introduction,
    roleData: { person: slots(person), zuvovere: slots(wolves), ...(other && { other: slots(other) }) },
  };
};

const selfSave = '女巫首夜可自救，狼人可自爆，全程不可插麦';
export const roomTypes = [
  [
    'pre_simple_new',
    '6人猎人局',
    '预·猎·狼',
    'pair_6_10',
    1,
    'seer hunter people:2',
    'zuvovere:2',
    '玩家死后将亮出身份',
  ],
  [
    'simple_6',
    '6人守卫局',
    '预·守',
    'pair_6_10',
    3,
    'seer guard people:2',
    'zuvovere:2',
    '玩家死后将亮出身份',
  ],
  [
    'simple_7',
    '7人生还者',
    '女·猎·白狼',
    'pair_6_10',
    3,
    'seer witch guard hunter people',
    'zuvovere zuvovere_king',
    '死后不翻牌，女巫仅首夜可自救',
  ],
  [
    'simple_8',
    '8人末日狂徒',
    '预·守·骑',
    'pair_6_10',
    3,
    'seer guard knight people:2',
    'zuvovere:3',
    '死后不翻牌，首夜不可以刀人',
  ],
  [
    'simple_9',
    '9人屠边局',
    '预·女·猎',
    'pair_6_10',
    5,
    'seer witch hunter people:3',
    'zuvovere:3',
    '女巫仅首夜可自救',
  ],
  [
    'hunters',
    '10人猎杀对决',
    '猎·黑狼王',
    'pair_6_10',
    3,
    'hunter:7',
    'black_zuvovere_king:3',
    '猎人被猎枪杀死也可开枪',
  ],
  [
    'simple_10',
    '10人雪狼局',
    '女·猎\n预·雪',
    'pair_6_10',
    5,
    'seer witch hunter people:4',
    'zuvovere:2 snow_wolf',
    '女巫全程可自救',
  ],
  [
    'normal',
    '12人爱神局',
    '神·预\n女·猎·狼',
    'pair_12',
    8,
    'seer witch hunter cupid people:4',
    'zuvovere:4',
    '情侣分属两个阵营时，与爱神组成第三方',
    'cupid couples:2',
  ],
  [
    'high_king',
    '12人白狼王',
    '女·猎\n守·白狼',
    'pair_12',
    8,
    'seer witch hunter guard people:4',
    'zuvovere_king zuvovere:3',
    selfSave,
  ],
  [
    'high_king/moon_wolf',
    '12人血月猎杀',
    '血·狼·狩',
    'pair_12',
    8,
    'seer witch devil_hunter idiot people:4',
    'moon_wolf zuvovere:3',
    selfSave,
  ],
  [
    'high_king/idiot',
    '12人白痴局',
    '预·女\n猎·白',
    'pair_12',
    8,
    'seer witch hunter idiot people:4',
    'zuvovere:4',
    selfSave,
  ],
].map(roomType);

const tile = (title, line, sky, thing, size) => ({ title, line, sky, thing, ...size });

/** What the picture of a board or of a game shows, by the file's name; the app knows some of these files itself. */
export const tiles = {
  zhuye_banzi_xsc1: tile('6人猎人局', '新手首选', 'green', 'strawhat', { width: 350 }),
  zhuye_banzi_xsc2: tile('6-10人局', '人满即开', 'blue', 'bell', { width: 350 }),
  zhuye_banzi_jjiec: tile('进阶场', '更多身份，更烧脑的推理', 'violet'),
  zhuye_banzi_ylc: tile('娱乐场', '花样玩法，轻松开一局', 'pink', 'balloons'),
  wolf_home_gargoyle_play: tile('竞技场', '十二人标准局，高手过招', 'amber', 'sword'),
  zhuye_banzi_sswd: tile('谁是卧底', '一个词，找出身边的卧底', 'blue', 'glasses'),
  zuvovere_simple6: tile('6人守卫局', '预言家 · 守卫', 'green', 'castle'),
  zuvovere_simple9: tile('9人屠边局', '预言家 · 女巫 · 猎人', 'amber', 'sword'),
  zuvovere_simple10: tile('10人雪狼局', '预言家 · 女巫 · 猎人 · 雪狼', 'blue'),
  zuvovere_cupid: tile('12人爱神', '爱神 · 情侣 · 第三方阵营', 'pink', 'rose'),
  zuvovere_simple7: tile('7人生还者', '女巫 · 猎人 · 白狼王', 'green', 'gourd'),
  zuvovere_simple8: tile('8人末日狂徒', '预言家 · 守卫 · 骑士', 'amber', 'sword'),
  zuvovere_10_hunters: tile('10人猎杀对决', '猎人 · 黑狼王', 'blood'),
  zuvovere_holygirl_play: tile('圣灵少女', '十二人局', 'pink', 'wings'),
  zuvovere_gargoyle_play: tile('石像鬼守墓人', '十二人局', 'violet', 'castle'),
  double_bear_play: tile('双熊来袭', '十二人局', 'amber', 'meat'),
  bear_play: tile('熊王来袭', '十二人局', 'amber', 'crownhat'),
  swordman_play: tile('午夜惊魂', '十二人局', 'blue', 'sword'),
  zuvovere_hing_king: tile('12人白狼王', '女巫 · 猎人 · 守卫 · 白狼王', 'violet', 'crownhat'),
  zuvovere_idiots: tile('12人白痴局', '预言家 · 女巫 · 猎人 · 白痴', 'green', 'balloons'),
  zuvovere_moon: tile('血月猎杀局', '血月使徒 · 狩魔人', 'blood'),
  wolf_king_item_bg: tile('', '', 'blood', undefined, { width: 710, height: 230 }),
  season: tile('赛季冲刺中，快来冲榜', '', 'pink', 'giftbox', { width: 640, height: 111 }),
  guide: tile('新手教学', '一分钟学会这一局', 'violet', undefined, { height: 320 }),
};

const picture = (file) => `/img/tile/${file}`;
const pictures = (file) => ({ background: picture(file), background_tw: picture(file) });
const titles = (title) => ({
  title,
  title_img: `/img/title/board.svg?text=${title}`,
  title_img_tw: `/img/title/board.svg?text=${title}`,
});

const play = (key, file, min_level, option_levels) => {
  const [type, child_type] = key.split('/');
  return {
    type,
    ...(child_type && { child_type }),
    name: tiles[file].title,
    ...pictures(file),
    min_level,
    show: true,
    creatable: true,
    option_levels,
  };
};

export const boards = {
  novice: {
    ...titles('新手场'),
    background: '',
    background_tw: '',
    wolf_types: [
      play('pre_simple_new', 'zhuye_banzi_xsc1', 1, [1, 5, 10]),
      play('pre_simple', 'zhuye_banzi_xsc2', 1, [1, 5, 10]),
    ],
  },
  advanced: {
    ...titles('进阶场'),
    ...pictures('zhuye_banzi_jjiec'),
    wolf_types: [
      play('simple_6', 'zuvovere_simple6', 3, [3, 10, 20]),
      play('simple_9', 'zuvovere_simple9', 5, [5, 15, 25]),
      play('simple_10', 'zuvovere_simple10', 5, [5, 15, 25]),
      play('normal', 'zuvovere_cupid', 8, [8, 30, 60]),
    ],
  },
  entertainment: {
    ...titles('娱乐场'),
    ...pictures('zhuye_banzi_ylc'),
    wolf_types: [
      play('simple_7', 'zuvovere_simple7', 3, [3, 10, 20]),
      play('simple_8', 'zuvovere_simple8', 3, [3, 10, 20]),
      play('hunters', 'zuvovere_10_hunters', 3, [3, 10, 20]),
    ],
  },
  arena: {
    ...titles('竞技场'),
    ...pictures('wolf_home_gargoyle_play'),
    wolf_types: [
      play('high_king', 'zuvovere_hing_king', 8, [8, 50, 100]),
      play('high_king/idiot', 'zuvovere_idiots', 8, [8, 50, 100]),
      play('high_king/moon_wolf', 'zuvovere_moon', 8, [8, 50, 100]),
    ],
  },
  undercover: {
    ...titles('谁是卧底'),
    ...pictures('zhuye_banzi_sswd'),
    wolf_types: [play('undercover', 'zhuye_banzi_sswd', 0, [])],
  },
};

const group = (title, file, wolf_types) => ({ title, ...pictures(file), wolf_types });

export const recommendedModes = [
  {
    ...titles('今日热门'),
    show_group_banner: false,
    groups: [group('今日热门', 'zuvovere_simple9', boards.advanced.wolf_types.slice(1, 3))],
  },
  {
    ...titles('高手竞技'),
    show_group_banner: true,
    groups: [group('竞技场', 'wolf_home_gargoyle_play', boards.arena.wolf_types)],
    activity_page: {
      background: picture('season'),
      url: '/rank_wolf?tab=0',
      text_img: '',
      text_img_tw: '',
    },
  },
];
