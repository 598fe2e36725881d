/*
 * Draws titles as coloured plates that wrap into centred rows, from the same JSON text and with
 * the same height event as the host's view. `RoleView` can therefore use either without knowing
 * which it has. The measured height goes back to `RoleView`, which sets it on the outer box.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { readRows } from '@/core/store/answers';
import { parseJson } from '@/core/utils/parseJson';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { paletteOf } from '@/ui/hostViews/standInViews/palette';
import { GradientView } from '@/ui/pictures/GradientView';
import type { RoleTitle } from './RoleView';

interface MedalsWallProps {
  initMedals?: string;
  onMeasureMedalsResult?: (event: { nativeEvent: { height: number } }) => void;
  style?: unknown;
}

/** Titles as plates, where the host registers no view for them. */
export function MedalsWall({ initMedals, onMeasureMedalsResult, style }: MedalsWallProps) {
  // Text that yields no rows leaves an empty wall.
  const titles = readRows(parseJson<{ titles?: RoleTitle[] }>(initMedals)?.titles) ?? [];
  return (
    <View style={style as StyleProp<ViewStyle>}>
      <View
        onLayout={({ nativeEvent: { layout } }) =>
          onMeasureMedalsResult?.({ nativeEvent: { height: layout.height } })
        }
        style={styles.plates}
      >
        {titles.map(({ text, type }, index) => (
          <GradientView key={index} colorsArray={paletteOf(String(type)).slice(1)} style={styles.plate}>
            <Text numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </GradientView>
        ))}
      </View>
    </View>
  );
}

/**
 * `plates` is absolute and has no `bottom`, so its height follows its content. In the normal flow
 * it could be affected by the outer box, which starts at height 0 and waits for this very
 * measurement.
 */
const styles = StyleSheet.create({
  plates: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: scaleSizeW(12),
    padding: scaleSizeW(6),
  },
  plate: {
    paddingHorizontal: scaleSizeW(18),
    paddingVertical: scaleSizeW(6),
    borderRadius: scaleSizeW(12),
    borderWidth: scaleSizeW(3),
    borderColor: '#FFE9B0',
  },
  text: { fontSize: setSpText(22), lineHeight: setSpText(32), fontWeight: '600', color: '#fff' },
});
