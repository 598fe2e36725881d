import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { radii } from '@/ui/theme/theme';

/** A small dark box in the middle of a window whose request is under way. It takes all taps. */
export function RequestBox({ text = '请求中' }: { text?: string }) {
  return (
    <View style={styles.over}>
      <View style={styles.box}>
        <ActivityIndicator size="small" color="#fff" />
        <Text style={styles.text}>{`${tranlationText(text)}...`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: { padding: scaleSizeW(32), borderRadius: radii.medium, backgroundColor: 'rgba(38, 36, 58, 0.82)' },
  text: { marginTop: scaleSizeW(16), fontSize: setSpText(26), color: '#fff' },
});
