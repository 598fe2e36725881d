import type { List } from 'immutable';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, dimmingMask, radii } from '@/ui/theme/theme';
import { bold, spread, typed } from '../parts/looks';
import type { Word } from '../state/wordsReducer';

export function AccentButton({
  text,
  accent,
  onPress,
}: {
  text: string;
  accent: string;
  onPress: () => void;
}) {
  return <PillButton text={text} colors={[accent]} onPress={onPress} style={styles.button} />;
}

interface WordTypesModalProps {
  visible: boolean;
  accent: string;
  wordTypes: List<Word>;
  confirmFunc: (id: string) => void;
  onClose: () => void;
  onAnimationEnd: (shown: boolean) => void;
}

export function WordTypesModal({ accent, wordTypes, confirmFunc, ...frame }: WordTypesModalProps) {
  return (
    <TcModal {...frame} maskStyle={dimmingMask} style={styles.card}>
      <Text style={styles.title}>{tranlationText('选择词库类型')}</Text>
      <ScrollView style={styles.list}>
        {wordTypes.toArray().map(({ _id, title, checked }) => (
          <TouchableOpacity
            key={`List-item-${_id}`}
            accessibilityRole="radio"
            aria-checked={checked}
            onPress={() => confirmFunc(_id)}
            style={styles.row}
          >
            <Text numberOfLines={1} style={styles.name}>
              {title}
            </Text>
            {checked ? <Text style={[styles.check, { color: accent }]}>{iconGlyphs.check}</Text> : null}
          </TouchableOpacity>
        ))}
      </ScrollView>
    </TcModal>
  );
}

/** Only its button closes it. */
export function SuccessModal({
  visible,
  accent,
  confirmFunc,
}: {
  visible: boolean;
  accent: string;
  confirmFunc: () => void;
}) {
  return (
    <TcModal visible={visible} maskStyle={dimmingMask} style={styles.card}>
      <Text style={[styles.success, { color: accent }]}>{iconGlyphs.success}</Text>
      <Text style={styles.message}>{tranlationText('提交成功！法官会在7个工作日内告知您审核结果')}</Text>
      <AccentButton text="确 定" accent={accent} onPress={confirmFunc} />
    </TcModal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(580),
    padding: scaleSizeW(40),
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  title: { ...bold(34, colors.strong), marginBottom: scaleSizeW(16), textAlign: 'center' },
  list: { maxHeight: WINDOW_HEIGHT * 0.55 },
  row: {
    ...spread,
    height: scaleSizeW(92),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  name: { ...typed(30, colors.text), flexShrink: 1 },
  check: { fontFamily: 'iconfont', fontSize: setSpText(36) },
  success: { fontFamily: 'iconfont', fontSize: setSpText(130), textAlign: 'center' },
  message: { ...typed(30, colors.text), marginTop: scaleSizeW(24), textAlign: 'center' },
  button: { marginTop: scaleSizeW(44) },
});
