import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { parseJson } from '@/core/utils/parseJson';
import { paletteOf, type WornDecoration } from './palette';

/** Rings of sound around a microphone, in the decoration's colours. */
export function MicWaves({ setDecor, style }: { setDecor?: string; style?: StyleProp<ViewStyle> }) {
  const decor = parseJson<WornDecoration>(setDecor);
  const [light, middle, deep] = paletteOf(String(decor?.decor_type), decor?.color);
  return (
    <View style={style}>
      <Svg width="100%" height="100%" viewBox="-70 -70 140 140">
        <Circle
          r={65}
          fill="none"
          stroke={middle}
          strokeWidth={5}
          strokeDasharray="1 11"
          strokeLinecap="round"
        />
        <Circle r={55} fill={light} opacity={0.7} />
        <Circle r={44} fill={middle} />
        <Circle r={34} fill={deep} />
        <Rect x={-8} y={-21} width={16} height={28} rx={8} fill="#fff" />
        <Path
          d="M-15 -1a15 15 0 0 0 30 0M0 14v7"
          fill="none"
          stroke="#fff"
          strokeWidth={4}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}
