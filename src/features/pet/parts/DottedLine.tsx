/*
 * Draws a thin horizontal dashed line with SVG, fitted so that it begins and ends with a full
 * dash.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { scaleSizeW } from '@/core/utils/screen';

interface DottedLineProps {
  /** In points. */
  lineWidth: number;
  lineColor?: string;
  container?: StyleProp<ViewStyle>;
}

const PITCH = scaleSizeW(16);
const DASH = scaleSizeW(10);
const GAP = PITCH - DASH;

/** As many whole dashes as fit, centred. */
export function DottedLine({
  lineWidth,
  lineColor = 'rgba(170, 174, 191, 0.5)',
  container,
}: DottedLineProps) {
  // With a pitch of 16, a dash of 10 and a width of 100, six pitches fit and `length` is 96. A
  // width under one pitch gives 0 and no line.
  const length = Math.floor(lineWidth / PITCH) * PITCH;
  // The gap after the last dash is not drawn, so it counts as free space: (100 - 96 + 6) / 2 = 5,
  // and the line runs from 5 to 95, which is six dashes and five gaps.
  const start = (lineWidth - length + GAP) / 2;
  return (
    <View style={container}>
      <Svg width={lineWidth} height={1}>
        {length > 0 ? (
          <Line
            x1={start}
            x2={lineWidth - start}
            y1={0.5}
            y2={0.5}
            stroke={lineColor}
            strokeDasharray={[DASH, GAP]}
          />
        ) : null}
      </Svg>
    </View>
  );
}
