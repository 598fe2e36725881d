import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { GradientView } from '@/ui/pictures/GradientView';

/** An anchor's title, on a pill as wide as it needs. */
export function ZhuBoTags({ tag, container }: { tag?: string; container?: StyleProp<ViewStyle> }) {
  if (!tag) return null;
  const needed = tag.length * setSpText(20) + setSpText(40);
  const width = Math.min(Math.max(needed, scaleSizeW(300)), 0.75 * WINDOW_WIDTH);
  return (
    <GradientView colorsArray={['#FF7149', '#FF0035']} style={[styles.pill, container, { width }]}>
      <Text numberOfLines={1} style={[styles.tag, !isIOS() && { lineHeight: setSpText(24) }]}>
        {tranlationText(tag)}
      </Text>
    </GradientView>
  );
}

const styles = StyleSheet.create({
  pill: { height: scaleSizeW(28), borderRadius: scaleSizeW(14), justifyContent: 'center' },
  tag: { fontSize: setSpText(20), color: '#F5FFC4', textAlign: 'center' },
});
