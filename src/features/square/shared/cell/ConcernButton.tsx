import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PURPLE_COLOR_4 } from '@/ui/theme/theme';

interface Props {
  /** The user is followed, or the topic subscribed to. */
  concerned?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** A bordered text, in place of the icon that is gone once the user is followed. */
  showOld?: boolean;
  /** The other one follows the user too; only in the text. */
  isFans?: boolean;
  normalColor?: string;
  concernedColor?: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Follows somebody. It only shows what it is told, and tells of taps. */
export function ConcernButton(props: Props) {
  const { concerned = false, onPress, disabled = false, showOld = false } = props;
  if (concerned && !showOld) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={showOld ? undefined : tranlationText('关注')}
      activeOpacity={0.6}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[!showOld && styles.touch, props.containerStyle]}
    >
      {showOld ? (
        <Label {...props} />
      ) : (
        <Image source={require('@assets/img/square/icon_follow.png')} style={styles.icon} />
      )}
    </TouchableOpacity>
  );
}

function Label(props: Props) {
  const {
    normalColor = PURPLE_COLOR_4,
    concernedColor = 'rgb(162, 162, 162)',
    backgroundColor = '#fff',
  } = props;
  const color = props.concerned ? concernedColor : normalColor;
  const prefix = props.concerned ? (props.isFans ? '互相' : '已') : '';
  return (
    <View style={[styles.box, { borderColor: color, backgroundColor }, props.style]}>
      <Text style={[styles.label, { color }]}>{prefix + tranlationText('关注')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  touch: { width: scaleSizeW(40), height: scaleSizeW(80), alignItems: 'center', justifyContent: 'center' },
  icon: { width: scaleSizeW(40), height: scaleSizeW(40) },
  box: {
    width: scaleSizeW(110),
    height: scaleSizeW(48),
    borderWidth: scaleSizeW(2),
    borderRadius: scaleSizeW(14),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: setSpText(24), fontWeight: '500' },
});
