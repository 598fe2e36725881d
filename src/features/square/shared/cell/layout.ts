import { StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';

/** What stands below a post's header lines up right of the avatar. */
export const CONTENT_LEFT = scaleSizeW(160);
const TEXT_WIDTH = scaleSizeW(460);
export const BLOCK_GAP = scaleSizeW(20);

export const column = StyleSheet.create({
  text: { marginLeft: CONTENT_LEFT, maxWidth: TEXT_WIDTH },
  block: { marginLeft: CONTENT_LEFT, marginTop: BLOCK_GAP },
});
