/*
 * Draws a card with the first song of the user's first audio post: cover, name and the post's
 * text. The data are only read, with a fallback for each missing piece, and a tap on the panel
 * goes to the one onPress handler.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { FastImage } from '@/ui/pictures/FastImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { Glyph } from '../../parts/Glyph';
import { lookOf, whose } from '../../parts/look';
import { thumbnailOf } from '../../parts/pictures';
import { SectionPanel } from '../../parts/SectionPanel';

interface AlbumViewProps {
  albumData: ProfileUser['last_audio_feeds'];
  isMySelf: boolean;
  mode: string;
  onPress: () => void;
}

/**
 * Kept outside the component so that each render passes the same array. The light card has a
 * single colour but stays a list, as GradientView takes one in both looks.
 */
const darkCard = ['rgba(31, 26, 55, 1)', 'rgba(43, 37, 74, 1)'];
const lightCard = ['#FFFFFF'];

/** The user's latest song. */
export const AlbumView = memo(function AlbumView({ albumData, isMySelf, mode, onPress }: AlbumViewProps) {
  // No data or an empty list hides the whole section. An object without `feeds` passes this test,
  // and the card then shows the default cover without a name.
  if (!albumData || albumData.feeds?.length === 0) return null;
  const post = albumData.feeds?.[0];
  // A post without audio leaves this undefined. The default cover then steps in, as it does for an
  // empty picture address, and the post's text is held back too, since it belongs to the song.
  const song = post?.audios?.[0];
  const { isDark, text } = lookOf(mode);
  // The play mark is only a picture: it has no handler of its own, so a tap on it counts as a tap
  // on the panel.
  return (
    <SectionPanel title={whose(isMySelf, '的专辑')} mode={mode} height={180} arrow onPress={onPress}>
      <GradientView colorsArray={isDark ? darkCard : lightCard} style={styles.card}>
        <FastImage
          source={thumbnailOf(song?.default_img || Constant.CONSTANT_DEFAULT_ABLUM, 150)}
          showLoading
          style={[styles.cover, styles.centred]}
        >
          <View style={[styles.play, styles.centred]}>
            <Glyph name="playMark" size={28} color="#FFFFFF" />
          </View>
        </FastImage>
        <View style={styles.lines}>
          <Text numberOfLines={1} style={[styles.song, { color: text }]}>
            {tranlationText(song?.song_name)}
          </Text>
          <Text numberOfLines={1} style={styles.text}>
            {tranlationText(song && post?.text)}
          </Text>
        </View>
      </GradientView>
    </SectionPanel>
  );
});

/**
 * The cover fills the card's height exactly: 150 less 10 of padding on both sides is 130. The
 * lines take the remaining width, which is where long texts are cut.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: scaleSizeW(590),
    height: scaleSizeW(150),
    padding: scaleSizeW(10),
    borderRadius: scaleSizeW(16),
    flexDirection: 'row',
    alignItems: 'center',
  },
  cover: { width: scaleSizeW(130), height: scaleSizeW(130), borderRadius: scaleSizeW(10) },
  play: {
    width: scaleSizeW(60),
    height: scaleSizeW(60),
    borderRadius: scaleSizeW(30),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  lines: { flex: 1, marginHorizontal: scaleSizeW(22), gap: scaleSizeW(10) },
  song: { fontSize: setSpText(26), fontWeight: '500' },
  text: { fontSize: setSpText(20), color: '#AFAFAF' },
});
