import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { radii } from '../theme';

/** A small dark box in the middle of a dialog whose request is under way. The dialog's buttons stay in reach. */
export function RequestBox({ text = '请求中' }: { text?: string }) {
  return (
    <View pointerEvents="none" style={styles.over}>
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
