import { ActivityIndicator, Image, ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { formatSeconds } from '@/core/utils/dateUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { isPrivatePost, isSongPost, listOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { audioStatus } from '@/features/square/state/squareMediaReducer';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { column } from './layout';

interface AudioBlockProps {
  moment: Moment;
  /** Tells under the block whether the song is published. */
  isSelf?: boolean;
  onPlay: () => void;
}

/** A post's song or recording, as a record with a play button. */
export function AudioBlock({ moment, isSelf, onPlay }: AudioBlockProps) {
  const [audio] = listOf(moment.audios);
  if (!audio) return null;
  return (
    <View style={[column.block, styles.block]}>
      <ImageBackground source={require('@assets/img/square/film.png')} style={styles.film}>
        {audio.song_img ? <CachedImage source={{ uri: audio.song_img }} style={styles.cover} /> : null}
        <PlayButton postId={moment._id} onPress={onPlay} />
        {isSongPost(moment) ? <SongMark bookType={moment.book_type} /> : null}
        <Text style={styles.length}>{formatSeconds(audio.length || 0)}</Text>
      </ImageBackground>
      {isSelf ? (
        <Text numberOfLines={1} style={styles.published}>
          {tranlationText(isPrivatePost(moment) ? '仅自己可见' : '已发布')}
        </Text>
      ) : null}
    </View>
  );
}

/** The player's state changes every second; only the status of this post's own audio is selected. */
function PlayButton({ postId, onPress }: { postId: string | null; onPress: () => void }) {
  const status = useAppSelector(({ squareMedia: { audioInfo } }) =>
    audioInfo && audioInfo.id === postId ? audioInfo.status : audioStatus.paused,
  );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText(status === audioStatus.playing ? '暂停' : '播放')}
      onPress={onPress}
      style={styles.button}
    >
      <PlaySign status={status} />
    </Pressable>
  );
}

function PlaySign({ status }: { status: number | null }) {
  switch (status) {
    case audioStatus.paused:
    case audioStatus.ended:
      return <Image source={require('@assets/img/square/pause.png')} style={styles.sign} />;
    case audioStatus.playing:
      return <Image source={require('@assets/img/square/start.png')} style={styles.sign} />;
    case audioStatus.loading:
      return (
        <View style={[styles.sign, styles.busy]}>
          <ActivityIndicator color={colors.onMain} />
        </View>
      );
    case audioStatus.reload:
      return <Text style={styles.failed}>{iconGlyphs.playFailed}</Text>;
    default:
      return null;
  }
}

const songMarks = new Map([
  ['solo', { label: '独唱', width: 108, ground: require('@assets/img/square/solo.png') }],
  ['chorus', { label: '双人合唱', width: 155, ground: require('@assets/img/square/chorus.png') }],
  ['large_chorus', { label: '大合唱', width: 133, ground: require('@assets/img/square/large_chorus.png') }],
]);

function SongMark({ bookType }: { bookType: string }) {
  const chorusVisible = useAppSelector((state) => isSwitchedOn(state, 'open_ktv_chorus'));
  const mark = songMarks.get(bookType);
  if (!chorusVisible || !mark) return null;
  return (
    <ImageBackground source={mark.ground} style={[styles.mark, { width: scaleSizeW(mark.width) }]}>
      <Text style={styles.markText}>{tranlationText(mark.label)}</Text>
    </ImageBackground>
  );
}

const SIDE = scaleSizeW(350);
const COVER = scaleSizeW(128);

const styles = StyleSheet.create({
  block: { width: SIDE },
  film: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  cover: { position: 'absolute', width: COVER, height: COVER, borderRadius: COVER / 2 },
  button: { width: COVER, height: COVER, alignItems: 'center', justifyContent: 'center' },
  sign: { width: scaleSizeW(72), height: scaleSizeW(72) },
  busy: { justifyContent: 'center', borderRadius: scaleSizeW(36), backgroundColor: colors.mask },
  failed: { fontFamily: 'iconfont', fontSize: setSpText(60), color: colors.onMain },
  length: {
    position: 'absolute',
    right: scaleSizeW(16),
    bottom: scaleSizeW(14),
    fontSize: setSpText(22),
    fontWeight: '600',
    color: colors.onMain,
  },
  mark: {
    position: 'absolute',
    left: scaleSizeW(10),
    bottom: scaleSizeW(6),
    height: scaleSizeW(48),
    justifyContent: 'center',
  },
  markText: { marginLeft: scaleSizeW(44), fontSize: scaleSizeW(22), fontWeight: '600', color: colors.onMain },
  published: { ...textStyles.note, marginTop: scaleSizeW(8), textAlign: 'right' },
});
