/** What the parts of the Me tab report when they are tapped. */
export const meItemKeys = {
  profile: 'profile',
  setting: 'setting',
  share: 'share',
  house: 'house',
  vip: 'vip',
  buyVip: 'buyVip',
  square: 'square',
  squareAudio: 'squareAudio',
  squareCollection: 'squareCollection',
  cp: 'cp',
  setPrivacy: 'setPrivacy',
  judgeSound: 'judgeSound',
  recommendUser: 'recommendUser',
  decoration: 'decoration',
  constellation: 'constellation',
  feedback: 'feedback',
  myPet: 'myPet',
  petHome: 'petHome',
  family: 'family',
  giftMap: 'giftMap',
  noruAvatar: 'noruAvatar',
  myGuard: 'guard',
  myNexus: 'nexus',
  announcement: 'announcement',
  newGiftMap: 'newGiftMap',
} as const;

/** With that of the label on the row of rooms. */
export type MeItemKey = (typeof meItemKeys)[keyof typeof meItemKeys] | 'applyBirdthRoom';

export interface MeItemProps {
  onPress: (key: MeItemKey) => void;
}
