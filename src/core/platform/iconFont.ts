import { loadAsync } from 'expo-font';

/** Texts in the family "iconfont" show their glyphs as soon as it is there. A device without it shows blanks. */
export function loadIconFont(): void {
  loadAsync({ iconfont: require('@assets/fonts/iconfont.ttf') }).catch(() => {});
}
