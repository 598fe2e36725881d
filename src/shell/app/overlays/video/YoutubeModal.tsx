/*
 * Draws a video sheet whose top rests at half the window's height. TcModal supplies the window and
 * the mask, while useDragAway supplies an offset that moves the sheet with the finger. Closing by
 * drag and closing through TcModal end in the same onClose, and the caller then has to turn
 * visible off.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { YoutubeIframe, type YoutubeVideo } from '@/features/square/shared/youtube/YoutubeIframe';
import { TcModal, type TcModalAnimation } from '@/ui/dialog/TcModal';
import { colors } from '@/ui/theme/theme';
import { useDragAway } from './useDragAway';

export interface YoutubeModalProps {
  visible: boolean;
  haveMask?: boolean;
  onClose: () => void;
  /**
   * Without a key no player is made, but the bar, the site name and an empty title still show.
   */
  youtube?: YoutubeVideo;
  animationType?: TcModalAnimation;
}

/**
 * The factor is close to 16:9: a window 400 wide gives a player 224.8 high.
 */
const playerSize = { width: WINDOW_WIDTH, height: WINDOW_WIDTH * 0.562 };

/** Plays the video of a post in a sheet over the lower half of the screen. */
export function YoutubeModal({
  visible,
  haveMask = true,
  onClose,
  youtube = {},
  animationType,
}: YoutubeModalProps) {
  const { offset, panHandlers } = useDragAway(onClose);
  // The pan handlers sit on the bar alone, so touches on the player stay with the player and do
  // not drag the sheet.
  return (
    <TcModal
      visible={visible}
      haveMask={haveMask}
      onClose={onClose}
      animationType={animationType}
      wrapStyle={styles.wrap}
      style={styles.place}
    >
      <Animated.View style={[styles.sheet, { transform: [{ translateY: offset }] }]}>
        <View {...panHandlers} testID="video-sheet-bar" style={styles.bar}>
          <View style={styles.grip} />
        </View>
        {youtube.key ? <YoutubeIframe youtube={youtube} autoplay youtubeStyle={playerSize} /> : null}
        <Text style={styles.site}>youtube.com</Text>
        <Text style={styles.title}>{youtube.title ?? ''}</Text>
      </Animated.View>
    </TcModal>
  );
}

/**
 * In a window 800 high the sheet starts at 400 and ends at 1200, so it can be pulled up by 400
 * before its lower edge would show.
 */
const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  place: { position: 'absolute', top: WINDOW_HEIGHT / 2 },
  sheet: {
    width: WINDOW_WIDTH,
    // Reaches below the window, so that nothing shows under a sheet that is pulled up.
    height: WINDOW_HEIGHT,
    overflow: 'hidden',
    borderTopLeftRadius: scaleSizeW(50),
    borderTopRightRadius: scaleSizeW(50),
    backgroundColor: '#fff',
  },
  bar: { height: scaleSizeW(118), alignItems: 'center' },
  grip: {
    marginTop: scaleSizeW(25),
    width: scaleSizeW(72),
    height: scaleSizeW(10),
    borderRadius: scaleSizeW(5),
    backgroundColor: '#D8D8E2',
  },
  site: {
    marginTop: scaleSizeW(24),
    marginHorizontal: scaleSizeW(30),
    fontSize: setSpText(24),
    color: colors.quiet,
  },
  title: {
    marginTop: scaleSizeW(8),
    marginHorizontal: scaleSizeW(30),
    fontSize: setSpText(30),
    lineHeight: setSpText(42),
    fontWeight: 'bold',
    color: colors.strong,
  },
});
