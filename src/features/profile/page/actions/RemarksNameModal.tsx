/*
 * Lets the viewer write, clear or leave alone their remark for a friend. The outer component
 * supplies the dialog and the form inside it holds the text. All three buttons end in finish,
 * which checks the text where needed, reports the outcome and then closes. Saving the remark is up
 * to the caller.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField } from '@/ui/controls/TextField';
import { TcModal } from '@/ui/dialog/TcModal';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { colors, dimmingMask } from '@/ui/theme/theme';
import { withoutLineBreaks } from '../../parts/withoutLineBreaks';

/**
 * Compared with text.length, which counts UTF-16 units, so many emoji use up two or more of the
 * 20.
 */
const MAX_LENGTH = 20;
/**
 * Serves both as the field's hint and as the toast for a blank remark.
 */
const PLACEHOLDER = '输入该好友的备注名称';
const RED = '#F77171';

export type RemarkOutcome = 'cancle' | 'reset' | 'remarks';

/**
 * Listed in the order they appear on the card. An entry without a border takes its fill as border
 * colour.
 */
const buttons: { outcome: RemarkOutcome; label: string; color: string; fill: string; border?: string }[] = [
  { outcome: 'cancle', label: '取消', color: '#9B9B9B', fill: '#EEEEEE' },
  { outcome: 'reset', label: '不再备注', color: RED, fill: '#FFFFFF', border: RED },
  { outcome: 'remarks', label: '确认备注', color: '#FFFFFF', fill: RED },
];

interface RemarksNameModalProps {
  visible: boolean;
  /** What the field holds at each opening. */
  remarksName: string;
  onChangeRemarks: (outcome: RemarkOutcome, text: string) => void;
  onClose: () => void;
}

/**
 * The text state lives in RemarkForm, inside the dialog's content, and not in this wrapper.
 */
export function RemarksNameModal(props: RemarksNameModalProps) {
  return (
    <TcModal visible={props.visible} onClose={props.onClose} maskStyle={dimmingMask} wrapStyle={styles.wrap}>
      <RemarkForm {...props} />
    </TcModal>
  );
}

function RemarkForm({ remarksName, onChangeRemarks, onClose }: RemarksNameModalProps) {
  const [text, setText] = useKeptState('remark', remarksName);

  // Only 'remarks' is checked; the other two go through with whatever the field holds. Twenty
  // characters pass and 21 are refused, while 25 spaces get the blank message because that test
  // wins. A refusal returns before both callbacks, so the dialog stays open with the text in
  // place.
  const finish = (outcome: RemarkOutcome) => {
    const isBlank = !text.trim();
    if (outcome === 'remarks' && (isBlank || text.length > MAX_LENGTH)) {
      toast(isBlank ? PLACEHOLDER : '备注名称最长为20个字符');
      return;
    }
    // The text goes out as typed: trim serves the blank test alone, so spaces at the ends still
    // count and are passed on.
    onChangeRemarks(outcome, text);
    onClose();
  };

  return (
    <View style={styles.card}>
      <TextField
        value={text}
        keep={withoutLineBreaks}
        onChangeText={setText}
        placeholder={tranlationText(PLACEHOLDER)}
        placeholderTextColor="#9B9B9B"
        style={styles.field}
      />
      <View style={styles.buttons}>
        {buttons.map(({ outcome, label, color, fill, border = fill }) => (
          <TouchableOpacity
            key={outcome}
            accessibilityRole="button"
            onPress={() => finish(outcome)}
            style={[styles.button, { backgroundColor: fill, borderColor: border }]}
          >
            <Text style={[styles.label, { color }]}>{tranlationText(label)}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * Every button has a border of 1, visible or not, so the outlined one is the same size as its
 * neighbours.
 */
const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-start', paddingTop: scaleSizeW(249) },
  card: {
    width: scaleSizeW(620),
    height: scaleSizeW(240),
    padding: scaleSizeW(32),
    borderRadius: scaleSizeW(8),
    justifyContent: 'space-between',
    backgroundColor: '#FFFFFF',
  },
  field: {
    height: scaleSizeW(80),
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: 0,
    borderRadius: scaleSizeW(8),
    fontSize: setSpText(24),
    color: colors.text,
    backgroundColor: 'rgba(216,216,216,0.34)',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    width: scaleSizeW(150),
    height: scaleSizeW(60),
    borderRadius: scaleSizeW(8),
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: setSpText(26) },
});
