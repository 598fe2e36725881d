import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSize, scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { useMount } from '@/ui/hooks/useMount';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { GradientView } from '@/ui/pictures/GradientView';
import { IS_TALL, inks, writing } from '../parts/look';
import { GameLogBox, type GameLogBoxHandle, type OnMessagePress, ROW_MARGINS } from './GameLogBox';
import type { NewsletterMessage } from './NewsQueue';

interface NewsletterPanelProps {
  news: readonly NewsletterMessage[];
  /** A dialog lies over the news. */
  isCovered: boolean;
  onClick: OnMessagePress;
}

const ROW_HEIGHT = scaleSize(IS_TALL ? 75 : 64);
const MOST_ROWS = 12;
const EXPANDED_HEIGHT = scaleSizeW(122) + MOST_ROWS * (ROW_HEIGHT + ROW_MARGINS) + BOTTOM_PADDING;
const backdropColors = ['rgba(188, 210, 220, 0.95)', 'rgba(154, 172, 191, 0.95)'];

/** The news at the foot of the lobby: three rows, or twelve over the rest. */
export const NewsletterPanel = memo(function NewsletterPanel({
  news,
  isCovered,
  onClick,
}: NewsletterPanelProps) {
  const ticker = useRef<GameLogBoxHandle>(null);
  const [newsletterExpanded, setExpanded] = useState(false);
  const [{ growth, opacity }] = useState(() => ({
    growth: new Animated.Value(0),
    opacity: new Animated.Value(0),
  }));
  const isRunning = useScreenVisible() && !isCovered;
  useEffect(() => (isRunning ? ticker.current?.resume() : ticker.current?.pause()), [isRunning]);
  useMount(() => () => {
    growth.stopAnimation();
    opacity.stopAnimation();
  });

  const toggle = () => {
    if (news.length === 0) return;
    const expand = !newsletterExpanded;
    const motion = { toValue: Number(expand), easing: Easing.out(Easing.cubic), useNativeDriver: false };
    Animated.timing(growth, { ...motion, duration: 300 }).start();
    Animated.timing(opacity, { ...motion, duration: 150 }).start();
    ticker.current?.[expand ? 'expand' : 'collapse'](() => setExpanded(expand));
  };
  const between = (value: Animated.Value, ...outputRange: number[]) =>
    value.interpolate({ inputRange: [0, 1], outputRange });

  const arrow = require('@assets/img/xiuxian/news_arrow.png');
  const label = require('@assets/img/xiuxian/news_label.png');
  return (
    <>
      <View pointerEvents="none" style={styles.bottom}>
        <Image
          source={require('@assets/img/xiuxian/news_shade.png')}
          resizeMode="stretch"
          style={sized(750, IS_TALL ? 397 : 280)}
        />
      </View>
      <Animated.View
        style={[styles.bottom, styles.backdrop, { height: between(growth, 0, EXPANDED_HEIGHT) }]}
      >
        <GradientView
          colorsArray={backdropColors}
          gradientDirection="column"
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <View style={[styles.bottom, styles.panel]}>
        <Animated.View style={{ height: between(growth, scaleSizeW(46), scaleSizeW(120)) }}>
          <Animated.View aria-hidden={!newsletterExpanded} style={[styles.layer, { opacity }]}>
            <Image source={arrow} style={[sized(60, 36), styles.turned]} />
            <View style={styles.title}>
              <Image source={label} style={sized(120, 24)} />
              <Text style={writing(34, inks.dark, '700')}>{tranlationText('修仙简讯')}</Text>
              <Image source={label} style={[sized(120, 24), styles.turned]} />
            </View>
          </Animated.View>
          <Animated.View style={[styles.layer, { opacity: between(opacity, 1, 0) }]}>
            <Image source={arrow} style={sized(60, 36)} />
          </Animated.View>
          <Pressable
            role="button"
            aria-label={tranlationText(newsletterExpanded ? '收起' : '展开')}
            onPress={toggle}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        <GameLogBox
          ref={ticker}
          logBoxs={news}
          pollInterval={3000}
          maxDisplay={MOST_ROWS}
          minDisplay={3}
          defaultDisplay={3}
          itemHeight={ROW_HEIGHT}
          onMessagePress={onClick}
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  backdrop: { overflow: 'hidden', borderTopLeftRadius: scaleSizeW(36), borderTopRightRadius: scaleSizeW(36) },
  panel: { minHeight: scaleSizeW(200), paddingHorizontal: scaleSizeW(35), paddingBottom: BOTTOM_PADDING },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(20) },
  turned: { transform: [{ rotate: '180deg' }] },
});
