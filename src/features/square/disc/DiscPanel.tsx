import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { formatSeconds } from '@/core/utils/dateUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { musicPlayer } from '@/features/square/shared/music';
import { likePost } from '@/features/square/state/postRequests';
import type { Moment } from '@/features/square/state/records';
import { audioStatus } from '@/features/square/state/squareMediaReducer';
import { Slider } from '@/ui/controls/Slider';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { PANEL_WIDTH } from './discPlaces';
import { toggleFavoriteSong } from './toggleFavoriteSong';

const icons = {
  playing: require('@assets/img/audio/ic_play.png'),
  resting: require('@assets/img/audio/ic_pause.png'),
  details: require('@assets/img/audio/ic_detail.png'),
  favorite: require('@assets/img/audio/ic_favoritesed.png'),
  notFavorite: require('@assets/img/audio/ic_favorites.png'),
  liked: require('@assets/img/audio/ic_liked.png'),
  notLiked: require('@assets/img/audio/ic_like.png'),
};

/** The controls beside the opened disc. */
export function DiscPanel({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const post = useAppSelector(({ squareMedia }) => squareMedia.loadedMoment);
  const name = useAppSelector(({ squareMedia }) => squareMedia.audioInfo?.name);
  const isPlaying = useAppSelector(
    ({ squareMedia }) => squareMedia.audioInfo?.status === audioStatus.playing,
  );

  const withPost = (action: (uploaded: Moment) => void) =>
    post && !post.isLocal ? action(post) : toast('请先把歌曲上传到广场');

  return (
    <View style={styles.panel}>
      <View style={styles.buttons}>
        <Button
          icon={isPlaying ? icons.playing : icons.resting}
          label={isPlaying ? '暂停播放' : '继续播放'}
          onPress={() => post && musicPlayer().playMusic(post)}
        />
        <Button
          icon={icons.details}
          label="查看动态"
          onPress={() => withPost((item) => push('MomentDetail', { item }))}
        />
        <Button
          icon={post?.is_favorite_song ? icons.favorite : icons.notFavorite}
          label={post?.is_favorite_song ? '取消收藏歌曲' : '收藏歌曲'}
          onPress={() => withAccount(() => withPost((item) => dispatch(toggleFavoriteSong(item))))}
        />
        <Button
          icon={post?.is_liked ? icons.liked : icons.notLiked}
          label={post?.is_liked ? '取消点赞歌曲' : '点赞歌曲'}
          onPress={() => withAccount(() => withPost((item) => dispatch(likePost({ item }))))}
        />
      </View>
      <Position post={post} />
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>{`《${textOf(name)}》`}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('关闭播放器')}
        onPress={onClose}
        style={styles.close}
      >
        <Image source={require('@assets/img/audio/ic_close.png')} style={styles.cross} />
      </TouchableOpacity>
    </View>
  );
}

function Button({ icon, label, onPress }: { icon: number; label: string; onPress: () => void }) {
  const press = useThrottle(onPress, 500);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText(label)}
      activeOpacity={0.7}
      hitSlop={6}
      onPress={() => press()}
    >
      <Image source={icon} style={styles.icon} />
    </TouchableOpacity>
  );
}

/** The only part that the player's tick draws again. */
function Position({ post }: { post: Moment | null }) {
  const audio = useAppSelector(({ squareMedia }) => squareMedia.audioInfo);
  const player = musicPlayer();
  return (
    <>
      <Slider
        accessibilityLabel={tranlationText('播放进度')}
        width={COLUMN}
        value={audio?.currentTimePercent}
        disabled={audio?.status === audioStatus.loading}
        minimumTrackTintColor="#FFFFFF"
        maximumTrackTintColor="#8599A5"
        thumbSize={scaleSizeW(12)}
        onSlidingStart={player.onSliderSlidingStart}
        onValueChange={player.onSliderValueChange}
        onSlidingComplete={(fraction) => player.onSliderSlidingComplete(fraction, post)}
      />
      <View style={styles.times}>
        <Text style={styles.time}>{formatSeconds(audio?.currentTime ?? 0)}</Text>
        <Text style={styles.time}>{formatSeconds(audio?.duration ?? 0)}</Text>
      </View>
    </>
  );
}

const COLUMN = scaleSizeW(300);

const styles = StyleSheet.create({
  panel: { width: PANEL_WIDTH, paddingLeft: scaleSizeW(10) },
  buttons: {
    width: COLUMN,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: scaleSizeW(20),
    marginBottom: scaleSizeW(6),
  },
  icon: { width: scaleSizeW(42), height: scaleSizeW(42) },
  times: {
    width: COLUMN,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: -scaleSizeW(12),
    pointerEvents: 'none',
  },
  time: { fontSize: setSpText(16), lineHeight: setSpText(20), fontWeight: '300', color: '#fff' },
  name: {
    width: scaleSizeW(280),
    marginLeft: scaleSizeW(10),
    fontSize: setSpText(20),
    lineHeight: setSpText(26),
    fontWeight: '500',
    textAlign: 'center',
    color: '#fff',
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSizeW(48),
    height: scaleSizeW(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: scaleSizeW(30), height: scaleSizeW(30) },
});
