/*
 * Draws the seat as an SVG whose colours all derive from one hue, read from the decoration's JSON
 * text.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { parseJson } from '@/utils/parseJson';

const VIOLET = 250;
/**
 * Heights from the outer edge inwards. They also serve as React keys, so they must differ from one
 * another.
 */
const bars = [22, 40, 30, 54, 38];

/** A seat between two rows of sound bars, in the decoration's hue. */
export function OwnerSeat({
  setOwnerDecor,
  style,
}: {
  setOwnerDecor?: string;
  style?: StyleProp<ViewStyle>;
}) {
  // The decoration's hue is a turn from violet: 200 gives 450 % 360 = 90. A missing or non-numeric
  // hue counts as 0 and leaves 250.
  const hue =
    (VIOLET + (Number(parseJson<{ color?: { hue?: number } }>(setOwnerDecor)?.color?.hue) || 0)) % 360;
  // The turn shifts single parts: at hue 250 the bars run from 310 outside to 262 inside.
  const tone = (light: number, turn = 0) => `hsl(${(hue + turn) % 360}, 90%, ${light}%)`;
  return (
    <View style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 300 120">
        {[-1, 1].map((side) => (
          <G key={side}>
            {bars.map((height, place) => (
              <Rect
                key={height}
                x={145 + side * (132 - place * 16)}
                y={62 - height / 2}
                width={10}
                height={height}
                rx={5}
                fill={tone(76, 60 - place * 12)}
              />
            ))}
            <Rect x={141 + side * 45} y={44} width={18} height={38} rx={9} fill={tone(62)} />
          </G>
        ))}
        <Circle cx={150} cy={62} r={36} fill={tone(92)} />
        <Path d="M105 56a45 45 0 0 1 90 0" fill="none" stroke={tone(68)} strokeWidth={8} />
      </Svg>
    </View>
  );
}
