import { useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { measureOnScreen } from '@/core/platform/measureOnScreen';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { clamp } from '@/core/utils/values';
import { DialogWindow } from '@/ui/dialog/DialogWindow';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, shadows, textStyles } from '@/ui/theme/theme';

const LEVEL_CAP = '21级暂为宠物封顶级别，但每天依\n旧可以正常获得宠物的经验，多出\n来的经验会帮您累积起来。';
const SIDE = scaleSizeW(60);
/** More than the bubble needs, which is centred in it. */
const ROOM = scaleSizeW(400);

/** At the foot of the screen the bubble rises, as far as its arrow still meets it. */
function liftAt(buttonTop: number) {
  const foot = buttonTop + SIDE / 2 + scaleSizeW(80);
  return clamp(foot - (WINDOW_HEIGHT - BOTTOM_PADDING), 0, scaleSizeW(48));
}

/** The button at the end of the level row that explains the highest level. */
export function PopoverComponent({ container }: { container?: StyleProp<ViewStyle> }) {
  const button = useRef<View>(null);
  const [popoverAnchor, setPopoverAnchor] = useState<{ x: number; y: number } | null>(null);
  const openPopover = () =>
    measureOnScreen(button.current, ({ left: x, top: y }) =>
      setPopoverAnchor({ x: Math.ceil(x), y: Math.ceil(y) }),
    );
  const closePopover = () => setPopoverAnchor(null);

  return (
    <View style={[styles.frame, container]}>
      <Pressable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={tranlationText('等级说明')}
        onPress={openPopover}
        style={styles.button}
      >
        <Text style={styles.glyph}>{iconGlyphs.info}</Text>
      </Pressable>
      {popoverAnchor ? (
        <DialogWindow onRequestClose={closePopover}>
          <Pressable testID="popover-mask" onPress={closePopover} style={StyleSheet.absoluteFill}>
            <View
              style={[styles.place, { width: popoverAnchor.x, top: popoverAnchor.y + (SIDE - ROOM) / 2 }]}
            >
              <View style={[styles.bubble, { bottom: liftAt(popoverAnchor.y) }]}>
                <Text style={styles.text}>{tranlationText(LEVEL_CAP)}</Text>
              </View>
              <View style={styles.arrow} />
            </View>
          </Pressable>
        </DialogWindow>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginVertical: scaleSizeW(-10) },
  button: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(30), color: colors.gold },
  place: {
    position: 'absolute',
    height: ROOM,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  bubble: {
    paddingVertical: scaleSizeW(16),
    paddingHorizontal: scaleSizeW(24),
    borderRadius: scaleSizeW(12),
    backgroundColor: colors.strong,
    ...shadows.floating,
  },
  text: { ...textStyles.note, color: colors.onMain },
  arrow: {
    width: 8,
    height: 8,
    marginLeft: -4,
    backgroundColor: colors.strong,
    transform: [{ rotate: '45deg' }],
  },
});
