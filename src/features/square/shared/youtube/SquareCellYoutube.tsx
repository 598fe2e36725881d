import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { updateSquareYoutubeStatus } from '@/features/square/state/squareMediaActions';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors, textStyles } from '@/ui/theme/theme';
import type { InlinePlayer } from '../cell/types';
import { YoutubeIframe, type YoutubeIframeHandle, type YoutubeVideo } from './YoutubeIframe';

interface SquareCellYoutubeProps {
  ref?: Ref<InlinePlayer>;
  youtube: YoutubeVideo;
  /** 0 plays the video here, anything else in the app's video dialog. */
  displayMode?: number;
  /** Of the thumbnail; the player takes the window's width. */
  paddingLeft?: number;
  /** Without it nobody could stop the player, so it doesn't open. */
  onStateChange?: (state: number, player: InlinePlayer) => void;
}

export const PLAYER_OPENED = 1;

const sizeOf = (width: number) => ({ width, height: width * 0.55 });
const MARGIN = scaleSizeW(20);
const thumbnail = sizeOf(scaleSizeW(460));
const playerSize = sizeOf(WINDOW_WIDTH - 2 * MARGIN);

/** A post's embedded video: a thumbnail that turns into a player. Key it by its post. */
export function SquareCellYoutube(props: SquareCellYoutubeProps) {
  const { youtube, displayMode = Constant.YOUTUBE_DISPLAYMODE, paddingLeft = 0, onStateChange } = props;
  const dispatch = useAppDispatch();
  const [isPlaying, setPlaying] = useState(false);
  const iframe = useRef<YoutubeIframeHandle>(null);
  const player = useMemo<InlinePlayer & YoutubeIframeHandle>(
    () => ({
      controlPlay: (method) => iframe.current?.controlPlay(method),
      removeYoutubeIframe() {
        iframe.current?.controlPlay('pauseVideo');
        setPlaying(false);
      },
    }),
    [],
  );
  useImperativeHandle(props.ref, () => player, [player]);

  const play = () => {
    if (displayMode !== 0) {
      dispatch(updateSquareYoutubeStatus({ visible: true, youtube }));
    } else if (onStateChange) {
      setPlaying(true);
      onStateChange(PLAYER_OPENED, player);
    }
  };
  const caption = (
    <>
      <Text numberOfLines={1} style={styles.site}>
        youtube.com
      </Text>
      <Text numberOfLines={3} style={styles.title}>
        {/* The post's author wrote it: it may be anything. */}
        {typeof youtube.title === 'string' ? youtube.title : ''}
      </Text>
    </>
  );

  if (isPlaying) {
    return (
      <View testID="inline-player" style={styles.playing}>
        <View style={styles.frame}>
          <YoutubeIframe ref={iframe} youtube={youtube} autoplay youtubeStyle={playerSize} />
        </View>
        {caption}
      </View>
    );
  }
  return (
    <Pressable accessibilityRole="button" onPress={play} style={[styles.folded, { marginLeft: paddingLeft }]}>
      <View style={[styles.frame, thumbnail]}>
        <CachedImage source={{ uri: youtube.thumbnail_url }} style={StyleSheet.absoluteFill} />
        <Image source={require('@assets/img/square/video_play.png')} style={styles.play} />
      </View>
      {caption}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  folded: { width: thumbnail.width, marginTop: MARGIN },
  playing: { marginTop: MARGIN, marginHorizontal: MARGIN },
  frame: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(14),
    backgroundColor: colors.placeholder,
  },
  play: { width: scaleSizeW(66), height: scaleSizeW(66) },
  site: { ...textStyles.note, marginTop: scaleSizeW(10) },
  title: { ...textStyles.body, fontWeight: '700' },
});
