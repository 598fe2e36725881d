import { useEffect } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Constant } from '@/constants/constant';
import { parseJson } from '@/core/utils/parseJson';
import { useEvent } from '@/ui/hooks/useEvent';
import { GradientView } from '@/ui/pictures/GradientView';
import { gradients } from '@/ui/theme/theme';
import { ahead, held, motions } from './motions';
import { paletteOf } from './palette';

interface DecorationProps {
  decorJson?: string;
  setAction?: string;
  onLayoutResult?: (event: { nativeEvent: { width: number } }) => void;
  style?: unknown;
}

const heart = 'M0 7 C-14 -2 -9 -13 0 -6 C9 -13 14 -2 0 7 Z';
const petal = 'M0 -9 C7 -5 7 5 0 9 C-7 5 -7 -5 0 -9 Z';

/** Place across the page in per cent, size in points, seconds of the fall that are over. */
const petals = [
  [5, 14, 2],
  [14, 10, 11],
  [24, 18, 6],
  [35, 11, 14],
  [46, 15, 1],
  [55, 10, 8.5],
  [66, 18, 4],
  [76, 12, 12.5],
  [86, 16, 7],
  [94, 11, 3],
] as const;

/** Draws what the kind of decoration asks for: petals over a page, a heart for two, a pendant beside a name. */
export function Decoration({ decorJson, setAction, onLayoutResult, style }: DecorationProps) {
  const decor =
    parseJson<{ type?: string; decor?: string; height?: number; popular?: number }>(decorJson) ?? {};
  const colours = paletteOf(String(decor.decor ?? ''));
  const stands = setAction === Constant.PAUSE ? held : null;
  const box = style as StyleProp<ViewStyle>;

  const pendantWidth = decor.type === 'name' && decor.decor ? Number(decor.height) || 25 : undefined;
  const tellWidth = useEvent((width: number) => onLayoutResult?.({ nativeEvent: { width } }));
  useEffect(() => {
    if (pendantWidth) tellWidth(pendantWidth);
  }, [pendantWidth]);

  if (decor.type === 'qwzw_big') {
    return (
      <GradientView colorsArray={gradients.gold} style={[box, styles.popularity]}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.popular}>
          {decor.popular}
        </Text>
      </GradientView>
    );
  }
  if (!decor.decor) return null;
  if (decor.type === 'full_profile') {
    return (
      <View pointerEvents="none" style={[box, styles.page]}>
        {petals.map(([place, size, delay], index) => (
          <View
            key={place}
            style={[
              styles.petal,
              { left: `${place}%`, width: size, height: size },
              motions.drift,
              ahead(delay),
              stands,
            ]}
          >
            <Svg viewBox="-10 -10 20 20" width={size} height={size}>
              <Path d={petal} fill={colours[index % 3]} />
            </Svg>
          </View>
        ))}
      </View>
    );
  }
  return (
    <View pointerEvents="none" style={[box, pendantWidth ? { height: pendantWidth } : null]}>
      <View style={[StyleSheet.absoluteFill, motions.breathe, stands]}>
        <Svg viewBox="-14 -14 28 28" style={StyleSheet.absoluteFill}>
          <Path d={heart} transform="translate(3 1) scale(0.900)" fill={colours[0]} />
          <Path d={heart} transform="translate(-2 2) scale(0.900)" fill={colours[2]} stroke="#fff" />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  petal: { position: 'absolute', top: 0, opacity: 0.85 },
  popularity: { borderRadius: 999, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  popular: { color: '#fff', fontWeight: '800', fontStyle: 'italic', fontSize: 18 },
});
