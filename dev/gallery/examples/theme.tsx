/*
 * Lists the theme's colours, gradients and text styles, each with its name. The entries are read
 * from the theme objects themselves, so one added or renamed there appears here without an edit.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, gradients, textStyles } from '@/ui/theme/theme';

export const title = '颜色和文字';

export const examples = {
  颜色: () => (
    <View style={styles.grid}>
      {Object.entries(colors).map(([name, color]) => (
        <View key={name} style={styles.cell}>
          <View style={[styles.colour, { backgroundColor: color }]} />
          <Text style={textStyles.caption}>{name}</Text>
        </View>
      ))}
    </View>
  ),
  // One diagonal direction for every swatch, so that only the colours differ.
  渐变: () => (
    <View style={styles.grid}>
      {Object.entries(gradients).map(([name, each]) => (
        <View key={name} style={styles.cell}>
          <GradientView style={styles.colour} colorsArray={each} gradientDirection="maindiagonal" />
          <Text style={textStyles.caption}>{name}</Text>
        </View>
      ))}
    </View>
  ),
  // The button style gets a darker colour for this page's background. For other names the
  // condition yields false, which React Native ignores in a style array.
  文字: () => (
    <View style={{ gap: 6 }}>
      {Object.entries(textStyles).map(([name, style]) => (
        <Text
          key={name}
          style={[style, name === 'button' && { color: colors.deep }]}
        >{`和朋友一起玩 ${name}`}</Text>
      ))}
    </View>
  ),
};

/**
 * A swatch of 56 in a cell of 68 leaves 6 on either side, and the border keeps colours close to
 * the background visible.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: { width: 68, alignItems: 'center', gap: 4 },
  colour: { width: 56, height: 56, borderRadius: 16, borderWidth: 1, borderColor: colors.line },
});
