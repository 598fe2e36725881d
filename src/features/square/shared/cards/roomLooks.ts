export interface RoomLook {
  image: number;
  title: string;
  colors: readonly string[];
}

const violet = ['#8267ff', '#d6a2ff'];
const blue = ['#59a4ff', '#a7abff'];
const purple = ['#a95aff', '#d6a2ff'];
const rose = ['#ff4d71', '#ffb2b2'];

const squareRoomTypes: Readonly<Record<string, RoomLook>> = {
  sing: { image: require('@assets/img/roomType/sing.png'), title: 'K歌房间', colors: violet },
  chat: { image: require('@assets/img/roomType/chat.png'), title: '闲聊房间', colors: blue },
  love: { image: require('@assets/img/roomType/blindDate.png'), title: '相亲房间', colors: purple },
  merry: {
    image: require('@assets/img/roomType/wedding.png'),
    title: '婚礼房间',
    colors: ['#ff5050', '#ff9595'],
  },
  fate: {
    image: require('@assets/img/roomType/fortuneTelling.png'),
    title: '算命房间',
    colors: ['#ff673d', '#ffb497'],
  },
  seek: {
    image: require('@assets/img/roomType/emotions.png'),
    title: '情感咨询房间',
    colors: ['#ffad2d', '#ffd086'],
  },
  fm: { image: require('@assets/img/roomType/fm.png'), title: 'FM房间', colors: rose },
  ktv: { image: require('@assets/img/roomType/ktv.png'), title: 'KTV房间', colors: blue },
  undercover: { image: require('@assets/img/roomType/undercover.png'), title: '谁是卧底', colors: purple },
  scene: { image: require('@assets/img/roomType/scene.png'), title: '戏说房间', colors: rose },
  sweety: { image: require('@assets/img/roomType/sweety.png'), title: '情侣房间', colors: violet },
  disco_dancing: {
    image: require('@assets/img/roomType/disco_dancing.png'),
    title: '蹦迪房间',
    colors: violet,
  },
};

const anyRoom: RoomLook = {
  image: require('@assets/img/roomType/all.png'),
  title: '语音房间',
  colors: violet,
};

export const expiredRoom = { title: '房间已失效', colors: ['#ACB0C97e', '#BFA3AD7e'] };

/** How a post shows a room of this type. The post's author wrote the type: it may be anything. */
export const roomLookOf = (type = ''): RoomLook =>
  (Object.hasOwn(squareRoomTypes, type) && squareRoomTypes[type]) || anyRoom;
