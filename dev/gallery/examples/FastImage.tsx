/*
 * Puts pictures of awkward shapes, an empty address and a failing address into the same small
 * squares, then uses one picture as a backdrop. The squares have a placeholder background, so a
 * box stays visible when no picture fills it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors, textStyles } from '@/ui/theme/theme';
import { pictures } from '../pictures';

export const title = '图片';

const defaultUser = require('@assets/img/ic_default_user.png');

export const examples = {
  // Neither shape fits the 92 by 92 square: one is 1:2, the other 3:1. The last two share one
  // address, so resizeMode alone accounts for their difference.
  各种比例: () => (
    <View style={styles.row}>
      <FastImage source={pictures.photo('tall', 300, 600)} style={styles.square} showLoading />
      <FastImage source={pictures.photo('wide', 600, 200)} style={styles.square} />
      <FastImage source={pictures.photo('wide', 600, 200)} style={styles.square} resizeMode="contain" />
    </View>
  ),
  '没有图片、打不开': () => (
    <View style={styles.row}>
      <FastImage source={pictures.empty} defaultSource={defaultUser} style={styles.square} />
      <FastImage source={pictures.broken} defaultSource={defaultUser} style={styles.square} />
      <FastImage source={pictures.broken} style={styles.square} />
    </View>
  ),
  // The title is a child of the picture; flex-end puts it at the bottom and the dark shadow keeps
  // white text legible.
  上面有文字: () => (
    <FastImage source={pictures.photo('room', 800, 400)} style={styles.cover}>
      <Text style={[textStyles.title, styles.onPicture]}>深夜电台</Text>
    </FastImage>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  square: { width: 92, height: 92, borderRadius: 16, backgroundColor: colors.placeholder },
  onPicture: { color: '#fff', textShadowColor: '#000a', textShadowRadius: 8 },
  cover: { height: 150, borderRadius: 20, padding: 16, justifyContent: 'flex-end' },
});
