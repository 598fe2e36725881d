import { randomFrom } from '../lib/random.mjs';

/** Words and the motifs of `lib/motifs` that suit them; the first row that a text matches holds. */
export const motifWords = [
  [/婚礼|捧花/, 'wedding'],
  [/生日/, 'birthday'],
  [/情侣|纪念日|相亲|遇见/, 'swans'],
  [/蹦迪|DJ|夜店|的舞/, 'disco'],
  [/民谣|音乐会|晚会/, 'guitar'],
  [/唱片|老歌|金曲|音乐盒/, 'record'],
  [/唱|麦霸|歌房|K 歌/, 'stage'],
  [/电台|声音/, 'radio'],
  [/睡前|助眠|早睡|不熬夜/, 'bedtime'],
  [/影院|电影/, 'cinema'],
  [/自习|读书|一首诗/, 'study'],
  [/学校|橡皮/, 'school'],
  [/宫|山海经/, 'palace'],
  [/卧底|剧本|cosplay/, 'masks'],
  [/桌球/, 'pool'],
  [/飞行棋|连连看|快速局|友好局/, 'boardGame'],
  [/屠边|预言家|爱神|守卫|狼|标准局|高手|高光|骑士/, 'village'],
  [/开黑|上分|队友|大作战/, 'arcade'],
  [/你画|美甲/, 'easel'],
  [/手工|旧衣/, 'craft'],
  [/穿什么|时尚/, 'wardrobe'],
  [/食堂|厨房|晚餐/, 'noodles'],
  [/奶茶|汽水|半糖|青柠/, 'drinks'],
  [/有茶/, 'tea'],
  [/见面|搭子|芝士/, 'terrace'],
  [/交友|唠嗑|小小的我们|吐槽|聊聊/, 'friends'],
  [/来信|树洞|失恋/, 'mailbox'],
  [/猫|毛孩子|故事会/, 'catWindow'],
  [/狗|滑板|跑步|青年/, 'park'],
  [/夜话|不眠|街头/, 'market'],
  [/露营|没有信号/, 'camp'],
  [/高铁|旅行/, 'train'],
  [/雨停|彩虹|一周发色|纸飞机|动画片|云上/, 'rainbow'],
  [/雨/, 'rain'],
  [/鲸/, 'deepSea'],
  [/星河|星球|引力|银翼/, 'space'],
  [/极光/, 'snow'],
  [/南瓜|白日梦/, 'castle'],
  [/月/, 'nightSky'],
  [/海|夏天/, 'beach'],
  [/山|爬/, 'summit'],
  [/城市|下班/, 'rooftops'],
  [/晚霞|日出|天空|云/, 'sunset'],
  [/风景|慢慢走/, 'garden'],
];

const outings = ['beach', 'terrace', 'summit', 'market', 'sunset', 'garden', 'camp', 'rooftops', 'train'];
export const snapshots = [
  ...outings,
  'catWindow',
  'noodles',
  'drinks',
  'birthday',
  'guitar',
  'park',
  'craft',
];

/** The name of a picture that suits the text, as it stands in an address. */
export function pictureFor(text, seed) {
  const fitting = motifWords.find(([words]) => words.test(text))?.[1];
  return fitting ? `${fitting}-${seed}` : snapshot(seed);
}

/** The names of an album's pictures differ from place to place. */
function fromAlbum(list, seed, place) {
  return `${list[(randomFrom(seed).int(0, list.length) + place) % list.length]}-${seed}p${place}`;
}

/** Whatever people take a picture of. */
export const snapshot = (seed, place = 0) => fromAlbum(snapshots, seed, place);

/** The pictures of a post: the first shows what it speaks of, the others the rest of the day out. */
export function postPicture(text, seed, place) {
  const first = pictureFor(text, seed);
  const others = outings.filter((name) => !first.startsWith(name));
  return place === 0 ? first : fromAlbum(others, seed, place);
}
