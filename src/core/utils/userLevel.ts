/*
 * Finds the picture of a player level and passes it to a callback. The level's text is the key
 * into a map of small functions, and the one that is found loads its picture on the spot.
 */
import type { ImageSourcePropType } from 'react-native';
import { Constant } from '@/constants/constant';

/**
 * Each value is a function, so a picture is required only when its level is asked for. The paths
 * are written out because the bundler has to see them as literals. A Map finds just its own keys,
 * where a plain object would also answer to "constructor".
 */
const icons = new Map<string, () => ImageSourcePropType>(
  Object.entries({
    [Constant.VILLAGER]: () => require('@assets/img/ic_villager.png'),
    [Constant.VILLAGE_HEAD]: () => require('@assets/img/ic_village_head.png'),
    [Constant.SHERIFF]: () => require('@assets/img/ic_sheriff.png'),
    [Constant.GUARD]: () => require('@assets/img/ic_guard.png'),
    [Constant.HUNTER]: () => require('@assets/img/ic_hunter.png'),
    [Constant.PALADIN]: () => require('@assets/img/ic_paladin.png'),
    [Constant.WITCH]: () => require('@assets/img/ic_witch.png'),
    [Constant.SEER]: () => require('@assets/img/ic_seer.png'),
    [Constant.PRIEST]: () => require('@assets/img/ic_priest.png'),
    [Constant.BISHOP]: () => require('@assets/img/ic_bishop.png'),
    [Constant.RED_BISHOP]: () => require('@assets/img/ic_red_bishop.png'),
    [Constant.PONTIFF]: () => require('@assets/img/ic_pontiff.png'),
    [Constant.ANGEL]: () => require('@assets/img/ic_angel.png'),
    [Constant.DEMON]: () => require('@assets/img/ic_demon.png'),
    [Constant.CUPID]: () => require('@assets/img/ic_cupid.png'),
    [Constant.SUN_GOD]: () => require('@assets/img/ic_sun_god.png'),
    [Constant.PLUTO]: () => require('@assets/img/ic_pluto.png'),
    [Constant.ZEUS]: () => require('@assets/img/ic_zeus.png'),
  }),
);

/** Hands over the icon of a player level, or nothing for any other text. */
export function userLevelSource(
  level: string | null | undefined,
  callback: (icon?: ImageSourcePropType) => void,
): void {
  // The callback runs before this function returns, and also when nothing is found, so a caller
  // can clear an earlier icon.
  callback(level ? icons.get(level)?.() : undefined);
}
