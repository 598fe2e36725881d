import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BORDER_RADIUS_1, BORDER_SIZE } from '@/core/utils/sizes';
import { GREY_COLOR_11, WHITE_COLOR_1 } from '@/ui/theme/theme';

const WIDTH = scaleSizeW(558);
/** From this length on a message wraps after 12 characters, which keeps its lines even. */
const LONG_MESSAGE = 14;

export interface RemindModalViewProps {
  title?: string;
  remindText?: string;
  /** Left and right margin of the message, in points. */
  remindTextMarginH?: number;
  remindTextStyle?: StyleProp<TextStyle>;
  /** Without it there is only the right button. */
  leftButtonText?: string;
  rightButtonText?: string;
  leftButtonOnpress?: () => void;
  rightButtonOnpress?: () => void;
}

/** The card of `RemindModal`. Texts are drawn as given: the owner has translated them. */
export function RemindModalView({
  title,
  remindText = '',
  remindTextMarginH = scaleSizeW(60),
  remindTextStyle,
  leftButtonText,
  rightButtonText = '确定',
  leftButtonOnpress,
  rightButtonOnpress,
}: RemindModalViewProps) {
  const fontSize = setSpText(title ? 30 : 34);
  const width = remindText.length >= LONG_MESSAGE ? 12 * fontSize : WIDTH - 2 * remindTextMarginH;
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <Text
          style={[
            styles.message,
            { fontSize, lineHeight: setSpText(title ? 40 : 44), width, marginHorizontal: remindTextMarginH },
            remindTextStyle,
          ]}
        >
          {remindText}
        </Text>
      </View>
      <View style={styles.buttons}>
        {leftButtonText ? (
          <TextButton text={leftButtonText} color="#3284ff" onPress={leftButtonOnpress} style={styles.left} />
        ) : null}
        <TextButton text={rightButtonText} color="#0084ff" onPress={rightButtonOnpress} />
      </View>
    </View>
  );
}

interface TextButtonProps {
  text: string;
  color: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

function TextButton({ text, color, onPress, style }: TextButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Text style={[styles.label, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, backgroundColor: WHITE_COLOR_1, borderRadius: BORDER_RADIUS_1, overflow: 'hidden' },
  texts: {
    minHeight: scaleSizeW(190),
    paddingVertical: scaleSizeW(15),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderBottomWidth: BORDER_SIZE,
    borderBottomColor: GREY_COLOR_11,
  },
  title: {
    marginTop: scaleSizeW(10),
    marginBottom: scaleSizeW(20),
    fontSize: setSpText(34),
    fontWeight: '500',
    color: '#000',
    textAlign: 'center',
  },
  message: { fontWeight: '400', color: '#000', textAlign: 'center', textAlignVertical: 'center' },
  buttons: { flexDirection: 'row', height: scaleSizeW(94) },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: '#F5F5FA' },
  left: { borderRightWidth: BORDER_SIZE, borderRightColor: GREY_COLOR_11 },
  label: { fontSize: setSpText(32), fontWeight: '400' },
});
