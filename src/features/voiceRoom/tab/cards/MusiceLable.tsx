/*
 * Draws a pill with a round picture and one moving line of text, made from a room's current and
 * next song. The parent starts and stops the movement through a ref instead of a prop. The running
 * state sits in the label itself, so switching it renders only the label again and leaves the row
 * around it alone.
 */
import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { thumbnailOf } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { FastImage } from '@/ui/pictures/FastImage';
import { Marquee } from '@/ui/text/Marquee';
import { colors, radii } from '@/ui/theme/theme';
import type { AudioRoomFields } from '../../state/AudioRoom';

export interface MarqueeHandle {
  setDynamicMarqussStatus(running: boolean): void;
}

interface MusiceLableProps {
  ref?: Ref<MarqueeHandle>;
  ktvCurrSong: AudioRoomFields['ktv_curr_song'];
  ktvNextSong: AudioRoomFields['ktv_next_song'];
}

/** A small copy of a picture, so many pixels square; null without an address. */
export const thumbnail = (address: string | undefined, pixels: number) =>
  address ? { uri: thumbnailOf(address, pixels) } : null;

/** What is sung in a room, and what comes next. It runs when its list says so. */
export const MusiceLable = memo(function MusiceLable({ ref, ktvCurrSong, ktvNextSong }: MusiceLableProps) {
  const [isRunning, setRunning] = useState(false);
  // The handle is built once. It can hold setRunning for good, because React keeps a state setter
  // the same across renders.
  useImperativeHandle(ref, () => ({ setDynamicMarqussStatus: setRunning }), []);
  // The two texts are joined with nothing between them: "A" and "B" run as "AB".
  const text = textOf(ktvCurrSong?.info) + textOf(ktvNextSong?.info);
  // This return has to stay below the hooks, which React needs in the same order on each render.
  // The handle works even while nothing is drawn, so a status set now takes effect once a text
  // arrives.
  if (!text) return null;
  return (
    <View style={styles.pill}>
      <View style={styles.ring}>
        <FastImage
          source={thumbnail(ktvCurrSong?.avatar, 50)}
          defaultSource={require('@assets/img/ic_default_user.png')}
          style={styles.picture}
        />
      </View>
      <Marquee
        text={text}
        running={isRunning}
        width={scaleSizeW(180)}
        height={scaleSizeW(30)}
        fontSize={setSpText(22)}
      />
    </View>
  );
});

/**
 * The ring is 60 + 2 × 5 = 70 high in a pill of 60, so it stands out by 5 above and below.
 * Clipping the pill would cut it. Across, 70 + 6 + 180 = 256 of the 278 are used.
 */
const styles = StyleSheet.create({
  pill: {
    zIndex: 1,
    width: scaleSizeW(278),
    height: scaleSizeW(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(6),
    borderRadius: radii.round,
    backgroundColor: colors.card,
  },
  ring: { padding: scaleSizeW(5), borderRadius: radii.round, backgroundColor: colors.card },
  picture: { width: scaleSizeW(60), height: scaleSizeW(60), borderRadius: scaleSizeW(30) },
});
