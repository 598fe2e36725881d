import { useId } from 'react';
import type { ColorValue } from 'react-native';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { scaleSizeW } from '@/core/utils/screen';
import type { GradientDirection } from '@/ui/pictures/GradientView';

interface GradientTextProps {
  text?: string;
  /** Its width, font size and weight shape the text; without a width nothing is drawn. */
  style: StyleProp<TextStyle>;
  width?: number;
  /** In order; they replace the start and the end colour. */
  colorsArray?: readonly string[];
  startColor?: string | number;
  endColor?: string | number;
  gradientDirection?: GradientDirection;
  /** x1, y1, x2, y2 of the gradient's line; they replace the direction. */
  positionArray?: readonly (string | number)[];
}

type Line = readonly (string | number)[];

const lines: Record<GradientDirection, Line> = {
  row: ['0', '50%', '100%', '50%'],
  column: ['50%', '0', '50%', '100%'],
  paradiagonal: ['0%', '0%', '100%', '100%'],
  maindiagonal: ['0%', '100%', '100%', '0%'],
};

/** One line of text, filled with a gradient. It is neither wrapped nor cut, and stands left or as `textAlign` says. */
export function GradientText(props: GradientTextProps) {
  const { text, startColor = '#FF9393', endColor = '#FF6D6D', gradientDirection = 'row' } = props;
  const gradient = useId();
  const style = StyleSheet.flatten(props.style);
  if (!style) return null;

  const width = props.width ?? Number.parseInt(String(style.width), 10);
  const fontSize = Math.trunc(style.fontSize ?? 0);
  const height = fontSize + scaleSizeW(8);
  if (!width || !height) return null;

  const isCentred = style.textAlign === 'center';
  const colors = props.colorsArray ?? [startColor, endColor];
  const [x1, y1, x2, y2] = props.positionArray ??
    lines[gradientDirection] ?? [0, height / 2, width, height / 2];
  return (
    <Svg width={width} height={height} style={[style as object, { position: 'relative', width, height }]}>
      <Defs>
        <LinearGradient id={gradient} x1={x1} y1={y1} x2={x2} y2={y2}>
          {colors.map((color, index) => (
            <Stop key={index} offset={index / Math.max(1, colors.length - 1)} {...opaque(color)} />
          ))}
        </LinearGradient>
      </Defs>
      <Text
        x={isCentred ? width / 2 : 0}
        y={fontSize}
        textAnchor={isCentred ? 'middle' : 'start'}
        fontSize={fontSize}
        fontWeight={style.fontWeight ?? '400'}
        fill={`url(#${gradient})`}
      >
        {text}
      </Text>
    </Svg>
  );
}

/** Stops take the opacity apart from the colour; browsers would count one in the colour a second time. */
function opaque(color: string | number): { stopColor: ColorValue; stopOpacity: number } {
  const parts = typeof color === 'string' ? /^\s*rgba\((.*),([^,]*)\)/i.exec(color) : null;
  return parts
    ? { stopColor: `rgb(${parts[1]})`, stopOpacity: Number(parts[2]) }
    : { stopColor: color as ColorValue, stopOpacity: 1 };
}
