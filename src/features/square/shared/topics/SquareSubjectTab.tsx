import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import type { PagedTabs } from '@/ui/tabs/types';
import { COLOR_AAAEBF, GREY_COLOR_23 } from '@/ui/theme/theme';

interface SquareSubjectTabProps extends PagedTabs {
  /** A glyph at the right; without it, `rightText`. The place takes taps even when it is blank. */
  rightIcon?: string;
  rightText?: string;
  rightLabel?: string;
  onPressRight: () => void;
}

const HEIGHT = scaleSizeW(65);
const RIGHT_WIDTH = scaleSizeW(120);

/** The small titles above the rows of topics. The bar shrinks the title whose page is not shown. */
export function SquareSubjectTab({
  rightIcon,
  rightText,
  rightLabel,
  onPressRight,
  ...tabs
}: SquareSubjectTabProps) {
  return (
    <AnimatedTabBar
      {...tabs}
      showIndicator={false}
      outputOpacity={1}
      container={styles.frame}
      tabButton={styles.title}
      activeTextStyle={styles.active}
      normalTextStyle={styles.normal}
      rightComponentW={RIGHT_WIDTH + styles.frame.paddingLeft}
      rightComponent={() => (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={rightLabel}
          onPress={onPressRight}
          style={styles.right}
        >
          <Text style={rightIcon ? styles.glyph : styles.text}>{rightIcon ?? rightText}</Text>
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  frame: { height: HEIGHT, paddingLeft: 10 },
  title: { height: HEIGHT, marginLeft: 0, paddingHorizontal: scaleSizeW(15) },
  active: { fontSize: setSpText(28), color: GREY_COLOR_23 },
  normal: { fontSize: setSpText(28), color: COLOR_AAAEBF },
  right: {
    width: RIGHT_WIDTH,
    paddingRight: scaleSizeW(20),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(34), color: GREY_COLOR_23 },
  text: { fontSize: setSpText(24), color: GREY_COLOR_23 },
});
