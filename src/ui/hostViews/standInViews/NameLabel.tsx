import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { parseJson } from '@/core/utils/parseJson';
import { paletteOf } from './palette';

interface NameLabelProps {
  setText?: string;
  setNameEffect?: string;
  setStyle?: string;
  newNameColor?: string;
  maxWidth?: number;
  style?: unknown;
}

/** A name on one line. One with an effect glows in the effect's colours. */
export function NameLabel(props: NameLabelProps) {
  const { setText, setNameEffect, newNameColor, maxWidth, style } = props;
  const { fontSize, color, fontWeight } =
    parseJson<Pick<TextStyle, 'fontSize' | 'fontWeight'> & { color?: string }>(props.setStyle) ?? {};
  const glow = setNameEffect ? paletteOf(setNameEffect) : undefined;
  return (
    <View style={[style as StyleProp<ViewStyle>, styles.box, maxWidth === undefined ? null : { maxWidth }]}>
      <Text
        numberOfLines={1}
        style={[
          styles.name,
          { fontSize, fontWeight, color: withSign(newNameColor || color) },
          glow && { color: glow[2], ...glowing(glow[0]) },
        ]}
      >
        {setText}
      </Text>
    </View>
  );
}

/** The host takes colours as six bare digits, and nothing else. */
const withSign = (color?: string) => (color && /^[\da-f]{6}$/i.test(color) ? `#${color}` : undefined);

const glowing = (color: string): TextStyle => ({
  textShadowColor: color,
  textShadowRadius: 6,
  textShadowOffset: { width: 0, height: 0 },
});

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  // The box may be all padding, which the host's label does not mind.
  name: { position: 'absolute', left: 0, right: 0 },
});
