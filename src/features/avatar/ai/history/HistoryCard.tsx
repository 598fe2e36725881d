/*
 * Draws the frame shared by the avatar and the couple history: a status pill on top, the caller's
 * thumbnails in the middle, the upload date below. The caller picks the colours and texts through
 * state, while the card itself reads the order's status to decide whether the pill can be pressed.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import type { AiAvator } from '../../state/AiAvator';
import type { StatusStyle } from './orderStates';

interface HistoryCardProps {
  order: AiAvator;
  state: StatusStyle;
  datePattern: string;
  onAskReason: (order: AiAvator) => void;
  /**
   * Applied after the card's own style, so a value given here wins over the same key there.
   */
  style: StyleProp<ViewStyle>;
  /** The thumbnails. */
  children: ReactNode;
}

export function HistoryCard({ order, state, datePattern, onAskReason, style, children }: HistoryCardProps) {
  // Only a failed order has a reason to tell. For other states the pill is disabled and loses its
  // button role, so screen readers do not announce it as something to press; the error mark
  // follows the same flag.
  const hasFailed = order.generate_status === 'failed';
  return (
    <View style={[styles.card, style]}>
      <Pressable
        accessibilityRole={hasFailed ? 'button' : undefined}
        disabled={!hasFailed}
        onPress={() => onAskReason(order)}
        style={styles.place}
      >
        <GradientView colorsArray={state.backgroundColors} style={styles.pill}>
          <Text style={[styles.state, { color: state.textColor }]}>{tranlationText(state.text)}</Text>
          {hasFailed ? (
            <Image source={require('@assets/img/avatar/error_mark.png')} style={styles.mark} />
          ) : null}
        </GradientView>
      </Pressable>
      <View style={styles.thumbnails}>{children}</View>
      <Text numberOfLines={1} style={styles.date}>
        {tranlationText(`上传时间：${formatDate(order.create_time, datePattern)}`)}
      </Text>
    </View>
  );
}

/**
 * The height of 300 and the bottom margin of 20 add up to the 320 that CpGenerateHistory passes as
 * rowHeight, so a change to either has to be carried over there.
 */
const styles = StyleSheet.create({
  card: {
    ...card,
    height: scaleSizeW(300),
    marginBottom: scaleSizeW(20),
    padding: scaleSizeW(18),
    justifyContent: 'space-between',
  },
  place: { alignSelf: 'flex-start' },
  pill: {
    height: scaleSizeW(46),
    paddingHorizontal: scaleSizeW(18),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.round,
  },
  state: { ...textStyles.note, fontWeight: '600' },
  mark: { width: scaleSizeW(28), height: scaleSizeW(28), marginLeft: scaleSizeW(8) },
  thumbnails: { flexDirection: 'row', justifyContent: 'space-between' },
  date: { ...textStyles.note, color: colors.secondary },
});
