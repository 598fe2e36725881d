import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';
import { Constant } from '@/constants/constant';
import { parseJson } from '@/core/utils/parseJson';
import { held, motions } from './motions';
import { numberOf, paletteOf, type Recolouring } from './palette';

interface Frame {
  avatar_box_type?: string;
  color?: Recolouring;
  custom_text?: string;
  text_color?: { color?: string };
}

interface AvatarFrameProps {
  setDecor?: string;
  setAction?: string;
  style?: unknown;
}

/** Crown, bow, leaves: drawn around (0, 0), standing on the ring. */
const ornaments = [
  'M-15 4 L-18 -11 L-8 -4 L0 -15 L8 -4 L18 -11 L15 4 Z',
  'M0 -3 C-9 -15 -21 -13 -19 -3 C-21 8 -9 8 0 0 C9 8 21 8 19 -3 C21 -13 9 -15 0 -3 Z',
  'M0 4 C-4 -6 -14 -12 -23 -8 C-19 2 -9 6 0 4 C9 6 19 2 23 -8 C14 -12 4 -6 0 4 Z',
];

const star = 'M0 -5 L1.4 -1.4 L5 0 L1.4 1.4 L0 5 L-1.4 1.4 L-5 0 L-1.4 -1.4 Z';

/** A ring with an ornament around an avatar that is 100 of its 140 units wide. */
export function AvatarFrame({ setDecor, setAction, style }: AvatarFrameProps) {
  const gradient = useId();
  const decor = parseJson<Frame>(setDecor);
  const type = decor?.avatar_box_type;
  if (!type) return null;

  const [light, middle, deep] = paletteOf(String(type), decor.color);
  const stands = setAction === Constant.PAUSE ? held : null;
  return (
    <View pointerEvents="none" style={style as StyleProp<ViewStyle>}>
      <Svg viewBox="-70 -70 140 140" style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={light} />
            <Stop offset="0.5" stopColor={deep} />
            <Stop offset="1" stopColor={middle} />
          </LinearGradient>
        </Defs>
        <Circle r="53.500" fill="none" stroke={`url(#${gradient})`} strokeWidth="7" />
        <Circle r="50.500" fill="none" stroke="#fff" strokeOpacity="0.8" strokeWidth="1" />
        <Path
          d={ornaments[numberOf(String(type)) % ornaments.length]}
          transform="translate(0 -54) scale(1.25)"
          fill={`url(#${gradient})`}
          stroke="#fff"
          strokeWidth="1.500"
          strokeLinejoin="round"
        />
        <Circle cy="-55" r="2.500" fill="#fff" />
        {decor.custom_text ? (
          <G>
            <Rect x="-44" y="38" width="88" height="26" rx="13" fill={deep} stroke={light} strokeWidth="2" />
            <Text
              y="57"
              textAnchor="middle"
              fontSize="17"
              fontWeight="700"
              fontFamily="sans-serif"
              fill={decor.text_color?.color ?? '#fff'}
            >
              {String(decor.custom_text)}
            </Text>
          </G>
        ) : null}
      </Svg>
      <View style={[StyleSheet.absoluteFill, motions.turn, stands]}>
        <Svg viewBox="-70 -70 140 140" style={StyleSheet.absoluteFill}>
          {[40, 130, 165, 250, 300].map((angle, index) => (
            <G key={angle} transform={`rotate(${angle}) translate(0 -60) scale(${index % 2 ? 0.9 : 1.4})`}>
              <Path d={star} fill={index % 2 ? '#fff' : light} stroke={deep} strokeWidth="0.500" />
            </G>
          ))}
        </Svg>
      </View>
    </View>
  );
}
