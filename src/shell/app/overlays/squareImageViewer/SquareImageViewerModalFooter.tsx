/*
 * Draws the bar at the bottom of the image viewer: the author's avatar and name, the time and one
 * line of the post's text. A tap on the bar calls `onPress`, with which the viewer hides it. The
 * follow button lies over the bar as a sibling, not inside it, so following doesn't also hide the
 * bar.
 */
import { StyleSheet, Text, View } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { formatMomentCreatTime } from '@/core/utils/timeFormat';
import { ConcernButton } from '@/features/square/shared/cell/ConcernButton';
import type { Moment } from '@/features/square/state/records';
import { ReactButton } from '@/ui/controls/ReactButton';
import { RadiusImage } from '@/ui/pictures/RadiusImage';

interface Props {
  moment: Moment;
  onPress: () => void;
  onPressFollowBtn: () => void;
}

const ground = ['rgba(0,0,0,0.2)', 'rgba(0,0,0,0.6)'];
const AVATAR_PIXELS = 60;

/** Who posted the pictures, when, and with which words. */
export function SquareImageViewerModalFooter({ moment, onPress, onPressFollowBtn }: Props) {
  const { poster, created_at, text, concerned, isMaster, anonymous } = moment;
  // A post without a poster still draws, with an empty name and an empty image address.
  const { name = '', image = '' } = poster || {};
  // There is nothing to follow on the user's own post, and an anonymous one must not offer its
  // author. Otherwise the button can be pressed only when `concerned` is exactly false; while it
  // is undefined, the author is shown as followed.
  const canFollow = !isMaster && !anonymous;
  return (
    <View>
      <ReactButton colorsArray={ground} gradientDirection="column" onPress={onPress} style={styles.footer}>
        <View style={styles.row}>
          <RadiusImage
            source={{ uri: updateImageWithLimit(image, AVATAR_PIXELS, AVATAR_PIXELS) }}
            imageWidth={scaleSizeW(80)}
            radiusWidth={0}
          />
          <View style={styles.author}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text style={styles.time}>{created_at ? formatMomentCreatTime(created_at) : ''}</Text>
          </View>
        </View>
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      </ReactButton>
      {canFollow ? (
        <ConcernButton
          concerned={concerned !== false}
          disabled={concerned !== false}
          onPress={onPressFollowBtn}
          containerStyle={styles.follow}
        />
      ) : null}
    </View>
  );
}

/**
 * The height is 130 for the author's row and 80 for the text, 210 before scaling, plus the
 * unscaled bottom padding. The author's right margin of 90 together with the bar's padding of 30
 * ends the name 120 from the edge, clear of the follow button, which covers 10 to 90.
 */
const styles = StyleSheet.create({
  footer: {
    width: WINDOW_WIDTH,
    height: scaleSizeW(130 + 80) + BOTTOM_PADDING,
    paddingHorizontal: scaleSizeW(30),
  },
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSizeW(130) },
  author: { flex: 1, marginLeft: scaleSizeW(20), marginRight: scaleSizeW(90) },
  name: { fontSize: setSpText(30), lineHeight: setSpText(42), fontWeight: '500', color: '#fff' },
  time: { fontSize: setSpText(22), lineHeight: setSpText(32), color: 'rgba(255, 255, 255, 0.7)' },
  follow: { position: 'absolute', top: scaleSizeW(25), right: scaleSizeW(10), width: scaleSizeW(80) },
  text: { fontSize: setSpText(28), lineHeight: setSpText(40), color: '#fff' },
});
