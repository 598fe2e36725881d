import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { parseJson } from '@/core/utils/parseJson';
import { clamp } from '@/core/utils/values';
import { GradientView } from '@/ui/pictures/GradientView';
import { radii } from '@/ui/theme/theme';

interface SpecialIdLabelProps {
  setSpecial?: string;
  setStyle?: string;
  style?: unknown;
}

/** One look for each level; higher ones keep the last. */
const looks = [
  ['#B8C6FF', '#8F9BFF'],
  ['#A99FFF', '#7C6EFB'],
  ['#FFA8CF', '#FF6FA6'],
  ['#FFD67A', '#FFA63D'],
];

export function SpecialIdLabel({ setSpecial, setStyle, style }: SpecialIdLabelProps) {
  const { sid, lv } = parseJson<{ sid?: number | string; lv?: number }>(setSpecial) ?? {};
  const { fontSize } = parseJson<{ fontSize?: number }>(setStyle) ?? {};
  const look = looks[clamp(Number(lv) || 0, 0, looks.length - 1)];
  return (
    <GradientView colorsArray={look} style={[style as StyleProp<ViewStyle>, styles.pill]}>
      <Text numberOfLines={1} style={[styles.number, { fontSize: fontSize && fontSize * 0.86 }]}>
        ★ {sid}
      </Text>
    </GradientView>
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: radii.round, justifyContent: 'center', alignItems: 'center' },
  number: { color: '#fff', fontWeight: '700', fontStyle: 'italic' },
});
