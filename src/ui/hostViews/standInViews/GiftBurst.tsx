import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { parseJson } from '@/core/utils/parseJson';
import { motions } from './motions';
import { paletteOf } from './palette';

interface GiftBurstProps {
  addGiftType?: string;
  giftType?: string;
  style?: unknown;
}

/** An entry this old was played before the screen was opened. */
const STALE = 5000;

const ribbons = [...Array(14).keys()];

/** A present that springs up among ribbons and is gone again. */
export function GiftBurst({ addGiftType, giftType, style }: GiftBurstProps) {
  const entry = parseJson<{ type?: string; updateTime?: number }>(addGiftType);
  const isStale = entry?.updateTime && Date.now() - entry.updateTime > STALE;
  const type = giftType || (isStale ? undefined : entry?.type);
  if (!type) return null;

  const [light, middle, deep] = paletteOf(String(type));
  return (
    <View pointerEvents="none" style={[style as StyleProp<ViewStyle>, styles.screen]}>
      <View key={addGiftType ?? giftType} style={[styles.present, motions.burst]}>
        <Svg viewBox="-100 -100 200 200" width="100%" height="100%">
          {ribbons.map((index) => (
            <G key={index} transform={`rotate(${index * 25.7}) translate(0 ${-72 - (index % 3) * 10})`}>
              <Circle r={index % 2 ? 3 : 4.5} fill={[light, middle, '#FFD67A'][index % 3]} />
            </G>
          ))}
          <Path d="M-38 -6 H38 V42 Q38 48 32 48 H-32 Q-38 48 -38 42 Z" fill={middle} />
          <Path d="M-44 -24 H44 V-4 H-44 Z" fill={deep} />
          <Path d="M-8 -24 H8 V48 H-8 Z" fill="#FFD67A" />
          <Path
            d="M0 -24 C-8 -50 -36 -48 -28 -32 C-24 -24 -10 -24 0 -24 C10 -24 24 -24 28 -32 C36 -48 8 -50 0 -24 Z"
            fill="none"
            stroke="#FFD67A"
            strokeWidth="7"
          />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  // Where nothing moves, it must not stay on the screen: only the movement makes it visible.
  present: { width: 240, height: 240, opacity: 0 },
});
