import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { processColor, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

export type GradientDirection = 'row' | 'column' | 'maindiagonal' | 'paradiagonal';

export interface GradientProps {
  /** In order, from the left or the top. A single colour gives a plain fill. */
  colorsArray?: readonly string[];
  /** The first colour sits at the left, the top, the top-left or the top-right. */
  gradientDirection?: GradientDirection;
  /** Start x, start y, end x, end y within the box, as percentages: "30%". They win over the direction. */
  positionArray?: readonly string[];
}

interface GradientViewProps extends GradientProps, Pick<ViewProps, 'pointerEvents' | 'testID'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface Line {
  start: [number, number];
  end: [number, number];
}

const directions: Record<GradientDirection, Line> = {
  row: { start: [0, 0.5], end: [1, 0.5] },
  column: { start: [0.5, 0], end: [0.5, 1] },
  maindiagonal: { start: [0, 0], end: [1, 1] },
  paradiagonal: { start: [1, 0], end: [0, 1] },
};

/** Where the colours run from and to, as shares of the box. */
export function gradientLine({ gradientDirection = 'row', positionArray }: GradientProps): Line {
  const [x1, y1, x2, y2] = (positionArray ?? []).map((text) => Number.parseFloat(text) / 100);
  if (x1 !== undefined && y1 !== undefined && x2 !== undefined && y2 !== undefined) {
    return { start: [x1, y1], end: [x2, y2] };
  }
  return directions[gradientDirection];
}

/** The service may send what is no colour, and Android would then draw the whole view black. */
const isColor = (color: string) => processColor(color) != null;

export function GradientView({
  colorsArray = [],
  gradientDirection,
  positionArray,
  ...rest
}: GradientViewProps) {
  const [first, second, ...others] = [...colorsArray].filter(isColor);
  if (first === undefined || second === undefined) {
    return <View {...rest} style={[rest.style, { backgroundColor: first }]} />;
  }
  return (
    <LinearGradient
      {...rest}
      colors={[first, second, ...others]}
      {...gradientLine({ gradientDirection, positionArray })}
    />
  );
}
