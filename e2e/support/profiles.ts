import type { Device } from './device';

const userId = (number: number) => `60785ef25a6b7c8d${number.toString(16).padStart(8, '0')}`;

/** Who these users of the stand-in service are to the ordinary account. */
export const people = {
  self: userId(1),
  banned: userId(6),
  blocksEverybody: userId(7),
  stranger: userId(44),
  /** in a room, with a partner, songs and photos */
  friend: userId(78),
  asksToBeFriends: userId(8000),
};

/** Brings a text of a long page to the middle of the screen. */
export const scrollTo = ({ text }: Pick<Device, 'text'>, wanted: string | RegExp) =>
  text(wanted).evaluate((element) => element.scrollIntoView({ block: 'center' }));
