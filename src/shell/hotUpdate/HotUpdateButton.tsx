import { useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { colors, textStyles } from '@/ui/theme/theme';
import { HotUpdateHelper } from './HotUpdateHelper';

interface Props {
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  loadingColor?: string;
  buttonText?: string;
}

/** Looks for a new version of the app. */
export function HotUpdateButton(props: Props) {
  const { buttonStyle, buttonTextStyle, loadingColor = 'white', buttonText = '检查更新' } = props;
  const [isChecking, setChecking] = useState(false);

  const check = async () => {
    const manager = HotUpdateHelper.getInstance()?.getManager();
    if (!manager) return;
    setChecking(true);
    try {
      await manager.performUpdateCheck();
    } finally {
      setChecking(false);
    }
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isChecking}
      onPress={check}
      style={[styles.button, buttonStyle, isChecking && styles.busy]}
    >
      {isChecking ? (
        <ActivityIndicator color={loadingColor} />
      ) : (
        <Text style={[textStyles.button, buttonTextStyle]}>{buttonText}</Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    height: scaleSizeW(80),
    paddingHorizontal: scaleSizeW(40),
    borderRadius: scaleSizeW(40),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.main,
  },
  busy: { opacity: 0.6 },
});
