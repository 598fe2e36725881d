import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { RightButton } from './htmlViewActions';

interface Props {
  buttons: readonly RightButton[];
  color: string;
  onPress: (button: RightButton) => void;
}

/** The buttons at the right of a page's header. */
export function RightButtons({ buttons, color, onPress }: Props) {
  return (
    <View style={styles.row}>
      {buttons.map((button, at) => (
        <TouchableOpacity
          key={`${at}${button.icon}`}
          accessibilityRole="button"
          accessibilityLabel={button.type === 'reload' ? tranlationText('刷新') : undefined}
          onPress={() => onPress(button)}
          style={styles.button}
        >
          {button.type === 'reload' ? (
            <Text style={[styles.glyph, { color }]}>{button.icon}</Text>
          ) : (
            <Image source={{ uri: textOf(button.icon) }} resizeMode="contain" style={styles.picture} />
          )}
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: scaleSizeW(14), zIndex: 1000 },
  button: { height: scaleSizeW(88), justifyContent: 'center' },
  glyph: { marginHorizontal: scaleSizeW(16), fontFamily: 'iconfont', fontSize: setSpText(36) },
  picture: { width: scaleSizeW(36), height: scaleSizeW(36), marginHorizontal: scaleSizeW(16) },
});
