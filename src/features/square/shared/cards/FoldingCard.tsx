import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import type { CardFailure } from '@/features/square/state/records';
import { Spinner } from '@/ui/controls/Spinner';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { type GradientProps, GradientView } from '@/ui/pictures/GradientView';
import { customSpring } from '@/ui/theme/customSpring';
import { colors } from '@/ui/theme/theme';

/** Of a card under a post, and of one that stands alone. */
export const CARD_WIDTH = scaleSizeW(550);
export const LONE_CARD_WIDTH = WINDOW_WIDTH - scaleSizeW(148);
export const CARD_HEIGHT = scaleSizeW(164);

interface FoldingCardProps<Detail> extends GradientProps {
  /** Nothing until it is asked for; then the details, or the mark of a failure. */
  detail: Detail | null;
  loadDetail: (done: () => void) => void;
  /** These two stand on the folded bar. */
  sign: ReactNode;
  title: string;
  /** Of the folded bar's corners. */
  radius: number;
  renderBody: (detail: Detail, fold: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A slim bar that loads its details at a tap and unfolds into them. After a failure it takes no tap. */
export function FoldingCard<Detail extends CardFailure>({
  detail,
  loadDetail,
  sign,
  title,
  radius,
  renderBody,
  style,
  ...gradient
}: FoldingCardProps<Detail>) {
  const [isFolded, setFolded] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const foldClock = useTapGuard(1000);

  const [hadDetail, setHadDetail] = useState(Boolean(detail));
  if (hadDetail !== Boolean(detail)) {
    customSpring();
    setHadDetail(!hadDetail);
    setFolded(false);
  }

  const turn = (folded: boolean) => {
    customSpring();
    setFolded(folded);
  };
  const open = () => {
    if (detail?.fail) return;
    if (detail) return turn(false);
    setLoading(true);
    loadDetail(() => setLoading(false));
  };

  if (detail && !detail.fail && !isFolded) {
    return <View style={[styles.card, style]}>{renderBody(detail, () => foldClock(() => turn(true)))}</View>;
  }
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={detail?.fail}
      onPress={open}
      style={[styles.card, style]}
    >
      <GradientView {...gradient} style={[styles.bar, { borderRadius: radius }]}>
        {sign}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {isLoading && !detail ? <Spinner color={colors.onMain} /> : null}
      </GradientView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { width: CARD_WIDTH },
  bar: {
    height: scaleSizeW(70),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    maxWidth: WINDOW_WIDTH / 2,
    marginLeft: scaleSizeW(10),
    fontSize: setSpText(28),
    fontWeight: '700',
    color: colors.onMain,
  },
});
