/*
 * Draws the row above the square's pages: a back button when there is a way back, the titles, and
 * the bell for the notices. What the pager hands over goes on unchanged to `AnimatedTabBar`, which
 * does the switching. The dot on the bell follows the unread counters in the store, and a tap on
 * it has to pass the tourist gate first.
 */
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push, showRemindTourist } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import type { PagedTabs } from '@/ui/tabs/types';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

interface SquareTabBarProps extends PagedTabs {
  isTourist: boolean;
  /** A square that a link has opened over the tabs has a way back. */
  onBack?: () => void;
}

/**
 * One counter above zero is enough. A counter that is missing becomes NaN, which is not above 0,
 * so it counts as read.
 */
const hasNotices = ({ squareMessage: { likeCount, replyCount, followCount, atCount } }: RootState) =>
  [likeCount, replyCount, followCount, atCount].some((counter) => Number(counter?.unreadNumber) > 0);

/** The titles of the square's pages, and the bell that opens its notices. */
export function SquareTabBar({ isTourist, onBack, ...bar }: SquareTabBarProps) {
  const showsDot = useAppSelector(hasNotices);
  const withAccount = useTouristGate();
  const guard = useTapGuard(2000);
  // The result tells the bar whether the user is a tourist, and the reminder is shown on the way.
  const remindTourist = () => {
    if (isTourist) showRemindTourist();
    return isTourist;
  };
  // `messageCount` is only ever 0 or 1: three likes and two replies still give 1. The tap guard
  // sits inside the gate, so a tap that the gate stops never reaches it.
  return (
    <View style={styles.row}>
      {onBack ? (
        <GlyphButton
          glyph={iconGlyphs.back}
          label="返回"
          size={40}
          color={colors.strong}
          onPress={onBack}
          style={styles.back}
        />
      ) : null}
      <AnimatedTabBar
        {...bar}
        container={styles.bar}
        remindTourist={remindTourist}
        rightIcon={require('@assets/img/square/notice.png')}
        rightLabel={tranlationText('广场消息')}
        messageCount={Number(showsDot)}
        onPressRight={() => withAccount(() => guard(() => push('SquareMessage')))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: { flex: 1 },
  back: { width: scaleSizeW(64), alignItems: 'flex-end', justifyContent: 'center' },
});
