import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { hostView } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';

interface MarqueeProps {
  text: string;
  running: boolean;
  /** Sizes are points. */
  width: number;
  height: number;
  fontSize: number;
  color?: string;
}

const HOST_SPEED = 60;
const START_DELAY = 500;
const REST = 1000;
const TIME_PER_CHARACTER = 220;
const GAP = 50;

/** One line of text that runs sideways when it is longer than its box. */
export function Marquee(props: MarqueeProps) {
  const { text, running, width, height, fontSize, color = '#000' } = props;
  const HostMarquee = isIOS() ? hostView('Marquee') : undefined;
  if (!HostMarquee) return <RunningText {...props} color={color} />;
  return (
    <HostMarquee
      text={text}
      textColor={color}
      titleSize={fontSize}
      speed={HOST_SPEED}
      isRunning={running}
      style={{ width, height }}
    />
  );
}

/** A text that is only a little too long swings back and forth; a longer one runs through, again and again. */
function RunningText({ text, running, width, height, fontSize, color }: MarqueeProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const [textWidth, setTextWidth] = useState(0);
  const excess = textWidth - width;
  const runsThrough = excess > GAP;
  const duration = text.length * TIME_PER_CHARACTER;

  useEffect(() => {
    if (!running || excess <= 0) return;
    const pass = (toValue: number, time: number, delay = REST) =>
      Animated.timing(offset, {
        toValue,
        duration: time,
        delay,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: USE_NATIVE_DRIVER,
      });
    const passes = runsThrough
      ? [pass(-textWidth - GAP, duration), pass(0, 0, 0)]
      : [pass(-excess, duration / 2), pass(0, duration / 2)];
    const motion = Animated.loop(Animated.sequence(passes));
    const start = setTimeout(() => motion.start(), START_DELAY);
    return () => {
      clearTimeout(start);
      motion.stop();
      offset.setValue(0);
    };
  }, [running, excess, runsThrough, textWidth, duration, offset]);

  const look = { fontSize, color };
  return (
    <View style={[styles.box, { width, height }]}>
      <Animated.View
        style={[
          styles.track,
          { left: textWidth ? Math.max(-excess / 2, 0) : 0, transform: [{ translateX: offset }] },
        ]}
      >
        <Text
          numberOfLines={1}
          style={look}
          onLayout={(event) => setTextWidth(event.nativeEvent.layout.width)}
        >
          {text}
        </Text>
        {runsThrough && running ? (
          <Text aria-hidden numberOfLines={1} style={look}>
            {text}
          </Text>
        ) : null}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // Wider than any text, so that the text is measured at its own length.
  track: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 5000,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
  },
});
