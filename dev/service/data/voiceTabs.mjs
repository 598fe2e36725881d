const mainTabs = [
  ['recommends', '推荐'],
  ['audio', '语音房'],
  ['fm', 'FM'],
  ['hig', '游戏房'],
  ['ktv', 'KTV'],
  ['scene', '主题房'],
  ['collect', '收藏'],
];

const kinds = [
  ['chat', '聊天'],
  ['ktv', 'KTV'],
  ['sweety', '情侣'],
  ['merry', '婚礼'],
  ['love', '相亲'],
  ['seek', '树洞'],
  ['disco_dancing', '蹦迪'],
  ['video', '影院'],
];

/** The tabs of the voice rooms. The heavy account finds KTV among the kinds of "语音房", all others as a main tab. */
export const voiceTabs = (visitor) => ({
  audio_main_tabs: mainTabs
    .filter(([k]) => k !== 'ktv' || visitor?.uid !== 100003)
    .map(([k, t]) => ({ k, t, i: '' })),
  audio_room_tabs: kinds.map(([k, t]) => ({
    k,
    t,
    i: `/img/type/${k}.svg`,
    creatable: true,
    showable: true,
  })),
});
