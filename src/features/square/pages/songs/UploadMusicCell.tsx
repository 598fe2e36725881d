/*
 * Draws one recorded song with three gestures: the cover plays it, the pill button uploads it, and
 * a long press on the row asks to delete it. Button text and progress bar follow the song's
 * record, while the play state is read from the store by a small child, so playback redraws the
 * glyph and not the row.
 */
import { memo } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { formatMomentCreatTime } from '@/core/utils/timeFormat';
import { textOf } from '@/core/utils/values';
import { audioStatus } from '@/features/square/state/squareMediaReducer';
import { type LocalMusic, uploadStatus } from '@/features/square/state/uploadMusicReducer';
import { PillButton } from '@/ui/controls/PillButton';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';

interface UploadMusicCellProps {
  song: LocalMusic;
  onPressPlayBtn: (song: LocalMusic) => void;
  onPressUploadBtn: (song: LocalMusic) => void;
  onLongPress: (song: LocalMusic) => void;
}

/**
 * Uploaded has no entry: a status that is not listed, or is missing and so looked up as -1, falls
 * back to '已上传'.
 */
const buttonTexts: Record<number, string | undefined> = {
  [uploadStatus.notUploaded]: '上传',
  [uploadStatus.uploading]: '上传中',
  [uploadStatus.failed]: '重新上传',
};

/**
 * A size of 3,407,872 bytes divided by this is 3.25 and reads 3.3M, because toFixed rounds an
 * exact tie up. A missing size reads 0.0M.
 */
const MEGABYTE = 1_048_576;

/**
 * The memo compares the song and the three callbacks by identity, so a parent that passes new
 * functions on each draw would undo it.
 */
export const UploadMusicCell = memo(function UploadMusicCell({ song, ...taps }: UploadMusicCellProps) {
  const play = useThrottle(() => taps.onPressPlayBtn(song), 500);
  const askToDelete = useThrottle(() => taps.onLongPress(song), 2000);
  const isUploaded = song.status === uploadStatus.uploaded;
  // An uploaded song shows no bar even if its record still holds a progress. Null means no upload
  // to show, but 0 counts as progress and draws an empty track; 0.4 fills 40% of it.
  const progress = isUploaded ? null : song.uploadProgress;
  // The row is not an accessible element itself, since it would then be read as one item and hide
  // the play and upload buttons inside it. The creation time is multiplied by 1000 to turn seconds
  // into milliseconds.
  return (
    <Pressable accessible={false} style={styles.row} onLongPress={askToDelete}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={tranlationText('播放')}
        style={styles.cover}
        onPress={play}
      >
        <Image
          source={require('@assets/img/feedpages/song_default.png')}
          style={[styles.cover, styles.picture]}
        />
        <PlayState localId={song.local_id} />
      </Pressable>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.name}>{`《${textOf(song.song_name)}》`}</Text>
        <Text
          style={textStyles.note}
        >{`${((song.fileSize ?? 0) / MEGABYTE).toFixed(1)}M   ${song.length ?? 0}s`}</Text>
        <Text numberOfLines={1} style={textStyles.note}>
          {tranlationText('录制房间号：') + (song.room_id ?? '')}
        </Text>
      </View>
      <View style={styles.right}>
        <PillButton
          size="small"
          text={buttonTexts[song.status ?? -1] ?? '已上传'}
          disabled={isUploaded}
          noRepeatTime={2000}
          style={styles.button}
          onPress={() => taps.onPressUploadBtn(song)}
        />
        <Text style={textStyles.caption}>{formatMomentCreatTime(Number(song.creat_time) * 1000)}</Text>
      </View>
      <View style={[styles.edge, progress != null && styles.track]}>
        {progress == null ? null : (
          <View testID="upload-progress" style={[styles.progress, { width: `${progress * 100}%` }]} />
        )}
      </View>
    </Pressable>
  );
});

/** Selects only the state: the player's position changes every second. */
function PlayState({ localId }: { localId: string | null }) {
  // With no audio, or with another song's, the row counts as paused, so the spinner and the pause
  // glyph appear only at the song that the player holds.
  const status = useAppSelector(({ squareMedia: { audioInfo } }) =>
    audioInfo?.id === localId ? audioInfo.status : audioStatus.paused,
  );
  if (status === audioStatus.loading) return <ActivityIndicator color={colors.onMain} />;
  if (status === audioStatus.playing) return <Text style={styles.glyph}>{iconGlyphs.songPause}</Text>;
  // A song that has ended offers play again, like a paused one. Any status beyond the four handled
  // here draws no glyph.
  const isAtRest = status === audioStatus.paused || status === audioStatus.ended;
  return isAtRest ? <Text style={styles.glyph}>{iconGlyphs.songPlay}</Text> : null;
}

/**
 * The edge lies over the bottom of the row in absolute position, so changing from hairline to
 * progress track does not alter the row's height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(20), padding: scaleSizeW(30) },
  cover: { width: scaleSizeW(132), height: scaleSizeW(132), alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', borderRadius: radii.medium },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(48), color: colors.onMain },
  texts: { flex: 1, gap: scaleSizeW(6) },
  right: { alignItems: 'flex-end', gap: scaleSizeW(18) },
  button: { width: scaleSizeW(144) },
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: colors.line,
  },
  track: { height: scaleSizeW(6) },
  progress: { height: '100%', backgroundColor: colors.main },
});
