import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { radii } from '@/ui/theme/theme';

interface RequestBoxProps {
  text?: string;
  /** It takes the taps of the dialog's buttons, which otherwise stay in reach. */
  blocks?: boolean;
}

/** A small dark box in the middle of a dialog whose request is under way. */
export function RequestBox({ text = '请求中', blocks = false }: RequestBoxProps) {
  return (
    <View pointerEvents={blocks ? 'auto' : 'none'} style={styles.over}>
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
