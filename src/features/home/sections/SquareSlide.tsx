/*
 * Draws one recommended post for the carousel of `SquareEntrance`: a thumbnail at the left, with a
 * play mark for audio and the post's age, and at the right the words over the poster's name. Size
 * and spacing come from `looks` by variant, the rest from shared styles. What counts as audio,
 * which picture to show and what a tap does are decided in `recommendedPost`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { getFormattedTime } from '@/core/utils/timeFormat';
import { textOf } from '@/core/utils/values';
import { posterOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { testProps } from '@/ui/controls/testIds';
import { FastImage } from '@/ui/pictures/FastImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { defaultThumbnail, isAudioPost, onPressSquareItem, thumbnailOf } from './recommendedPost';

/**
 * The words are as high as the thumbnail, and the lines are chosen to fit: with a song, classic
 * needs 32 for the title, 2 * 30 for the text and 32 for the name, exactly 124; tabbed needs 32 +
 * 2 * 22 + 24 = 100. A larger line height in either look would overflow its column.
 */
const looks = {
  classic: {
    testID: 'id_button_home_recommend_moment',
    thumbnail: { ...sized(124, 124), borderRadius: 8 },
    words: { height: scaleSizeW(124) },
    line: { lineHeight: scaleSizeW(30) },
    name: { fontSize: setSpText(24), lineHeight: scaleSizeW(32) },
  },
  tabbed: {
    testID: undefined,
    thumbnail: { ...sized(100, 100), borderRadius: scaleSizeW(20), marginLeft: scaleSizeW(6) },
    words: { height: scaleSizeW(100), marginTop: -scaleSizeW(14) },
    line: { lineHeight: scaleSizeW(22) },
    name: { fontSize: setSpText(18), lineHeight: scaleSizeW(24) },
  },
};

/**
 * The doubled transparent stop keeps the first part of the gradient clear, so the shade gathers at
 * its end, as a ground for the white age text.
 */
const shade = ['transparent', 'transparent', 'rgba(0,0,0,0.45)'];

/** One post of the square card. */
export function SquareSlide({ post, variant }: { post: Moment; variant: keyof typeof looks }) {
  const look = looks[variant];
  // Empty for a post without audio, and the optional chaining covers a missing or empty `audios`.
  // A song title takes one line, so the text drops from three lines to two.
  const song = isAudioPost(post) ? textOf(post.audios?.[0]?.song_name) : '';
  // The optional parts use `? … : null` and not `&&`, since an empty string or a 0 left by `&&`
  // would be rendered outside a Text, which React Native does not allow. A post without a poster
  // keeps its signature row with a blank name.
  return (
    <TouchableOpacity
      {...testProps(look.testID)}
      activeOpacity={0.85}
      onPress={() => onPressSquareItem(post)}
      style={styles.slide}
    >
      <FastImage
        source={thumbnailOf(post)}
        defaultSource={defaultThumbnail}
        showLoading
        showErrorImage={false}
        style={[styles.thumbnail, look.thumbnail]}
      >
        <GradientView colorsArray={shade} gradientDirection="column" style={StyleSheet.absoluteFill} />
        {isAudioPost(post) ? (
          <View style={styles.play}>
            <Text style={styles.playGlyph}>{iconGlyphs.playMark}</Text>
          </View>
        ) : null}
        {post.created_at ? <Text style={styles.age}>{getFormattedTime(post.created_at)}</Text> : null}
      </FastImage>
      <View style={[styles.words, look.words]}>
        <View style={[styles.texts, variant === 'tabbed' && styles.centred]}>
          {song ? <Text numberOfLines={1} style={styles.song}>{`《${song}》`}</Text> : null}
          <Text numberOfLines={song ? 2 : 3} style={[styles.text, look.line]}>
            {post.text}
          </Text>
        </View>
        <View style={styles.signature}>
          <View style={styles.dash} />
          <Text numberOfLines={1} style={[styles.name, look.name]}>
            {posterOf(post)?.name}
          </Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * `texts` takes the free height and so pushes the signature to the bottom. The name is capped at
 * 0.62 * 0.4 = 0.248 of the window, about 89 in a width of 360, and a longer one is cut to a
 * single line, leaving room for the dash.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  thumbnail: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  play: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  playGlyph: { fontFamily: 'iconfont', fontSize: 18, color: '#fff' },
  age: { position: 'absolute', right: 4, bottom: 2, fontSize: 7, color: '#fff' },
  words: { flex: 1, marginHorizontal: scaleSizeW(18) },
  texts: { flex: 1 },
  centred: { justifyContent: 'center' },
  song: {
    flexShrink: 0,
    fontSize: setSpText(24),
    lineHeight: scaleSizeW(32),
    fontWeight: '500',
    color: '#fff',
  },
  text: { fontSize: setSpText(18), color: '#fff' },
  signature: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  dash: { width: 30, height: StyleSheet.hairlineWidth, backgroundColor: '#fff' },
  name: { maxWidth: 0.62 * 0.4 * WINDOW_WIDTH, color: '#fff' },
});
