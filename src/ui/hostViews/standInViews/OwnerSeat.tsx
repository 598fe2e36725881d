import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { parseJson } from '@/core/utils/parseJson';
import { paletteOf, type WornDecoration } from './palette';

const bars = [22, 40, 30, 54, 38];

/** A seat between two rows of sound bars, in the decoration's colours. */
export function OwnerSeat({
  setOwnerDecor,
  style,
}: {
  setOwnerDecor?: string;
  style?: StyleProp<ViewStyle>;
}) {
  const decor = parseJson<WornDecoration>(setOwnerDecor);
  const [light, middle, deep] = paletteOf(String(decor?.decor_type), decor?.color);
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
                fill={place % 2 ? middle : light}
              />
            ))}
            <Rect x={141 + side * 45} y={44} width={18} height={38} rx={9} fill={deep} />
          </G>
        ))}
        <Circle cx={150} cy={62} r={36} fill={light} />
        <Path d="M105 56a45 45 0 0 1 90 0" fill="none" stroke={middle} strokeWidth={8} />
      </Svg>
    </View>
  );
}
