import { memo, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { useMount } from '@/ui/hooks/useMount';
import { inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import type { NewsletterMessage, TemplateValue } from './NewsQueue';
import { RichTextMessage } from './RichTextMessage';
import { Ticker, type TickerOptions, type TickerRow } from './Ticker';

export type GameLogBoxHandle = Pick<
  Ticker,
  'appendNewData' | 'expand' | 'collapse' | 'toggle' | 'pause' | 'resume' | 'clear' | 'reset'
>;

export type OnMessagePress = (key: string, value: TemplateValue | NewsletterMessage) => void;

/** The options are read once. */
interface GameLogBoxProps extends Partial<Omit<TickerOptions, 'itemTotalHeight'>> {
  ref?: Ref<GameLogBoxHandle>;
  /** The first list starts the ticker; each later one takes over at the end of a pass. */
  logBoxs?: readonly NewsletterMessage[];
  /** In points. */
  itemHeight?: number;
  onMessagePress?: OnMessagePress;
}

export const ROW_MARGINS = scaleSizeW(4);

const defaults = {
  pollInterval: 3000,
  minDisplay: 3,
  maxDisplay: 10,
  defaultDisplay: 5,
  preloadThreshold: 5,
  loadMoreEnabled: true,
  expandAnimationDuration: 300,
};

/** A window of a few news that scrolls by itself, round and round. */
export function GameLogBox(props: GameLogBoxProps) {
  const { ref, logBoxs, itemHeight = scaleSizeW(40), onMessagePress, ...options } = props;
  const itemTotalHeight = itemHeight + ROW_MARGINS;
  const [rows, setRows] = useState<readonly TickerRow[]>([]);
  const [ticker] = useState(() => new Ticker({ ...defaults, ...options, itemTotalHeight }, setRows));
  useImperativeHandle(ref, () => ticker, [ticker]);
  useMount(() => () => ticker.stop());
  useEffect(() => ticker.appendNewData(logBoxs), [ticker, logBoxs]);

  // Android hands no touch to a child that lies outside its parent.
  const height = ((rows.at(-1)?.place ?? 0) + 1) * itemTotalHeight;
  return (
    <Animated.View style={[styles.window, { height: ticker.height }]}>
      <Animated.View style={[styles.strip, { height, transform: [{ translateY: ticker.translateY }] }]}>
        {rows.map((row) => (
          <Row key={row._key} message={row} height={itemTotalHeight} onPress={onMessagePress} />
        ))}
      </Animated.View>
    </Animated.View>
  );
}

const Row = memo(function Row(props: { message: TickerRow; height: number; onPress?: OnMessagePress }) {
  const { message, height, onPress } = props;
  return (
    <View testID="news-row" style={[styles.strip, styles.row, { top: message.place * height, height }]}>
      <View style={styles.words}>
        <View style={styles.marker} />
        <RichTextMessage
          template={message.text}
          values={message.data}
          numberOfLines={2}
          onVariablePress={onPress}
          containerStyle={styles.block}
          textStyle={styles.text}
          variableStyle={styles.text}
        />
      </View>
      {message.join_room ? (
        <Plate
          source={require('@assets/img/xiuxian/enter_bg.png')}
          size={[150, 55]}
          style={styles.button}
          onPress={() => onPress?.('room_enter', message)}
        >
          <Text numberOfLines={1} style={writing(24, inks.light, '600')}>
            {tranlationText(message.btn_text || '助 力')}
          </Text>
        </Plate>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  strip: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(10) },
  words: { flex: 1, flexDirection: 'row' },
  marker: {
    ...sized(16),
    marginTop: scaleSizeW(8),
    marginLeft: scaleSizeW(4),
    marginRight: scaleSizeW(16),
    backgroundColor: '#6F63D9',
    transform: [{ rotate: '45deg' }],
  },
  block: { flex: 1 },
  // On a tablet the rows are lower than the button.
  button: { maxHeight: '92%' },
  text: writing(23, '#000'),
});
