/*
 * Collects how long and where a post is to be pinned, and hands the result to the owner. The typed
 * digits and the switches live in one state object, and the total in minutes is worked out from it
 * at each render. Confirming with no field filled only shows a toast. Otherwise the dialog asks to
 * be closed, reports the choice, and starts a timer that brings back the start values.
 */
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { digitsOf } from '@/core/utils/values';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { TextField } from '@/ui/controls/TextField';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { useTimer } from '@/ui/hooks/useTimer';
import { colors, radii, textStyles } from '@/ui/theme/theme';

export interface SquareTopModalProps extends Pick<TcModalProps, 'visible' | 'haveMask' | 'animationType'> {
  /**
   * Only 'subject' has an effect: it adds the third switch.
   */
  listType?: string | null;
  /**
   * Runs on a cancel and on a confirm, and is handed to the modal too. The dialog does not hide
   * itself, so the owner has to turn `visible` off here.
   */
  onClose: () => void;
  /** Called after `onClose`. */
  onPressRight: (minutes: number, intop: '1' | '0', onRecommendPage: boolean, onlyInSubject: boolean) => void;
}

/** A field holds the digits typed, or "" for none, which it shows as 0. */
const startValues = {
  day: '',
  hour: '',
  minute: '',
  intopValue: true,
  recommendIntopValue: false,
  subjectInTopValue: false,
};

/**
 * Each `name` is also a key of the state, and `minutes` is the weight of one unit: 1 day, 2 hours
 * and 30 minutes give 1440 + 120 + 30 = 1590.
 */
const fields = [
  { name: 'day', label: '天(整数)', minutes: 1440 },
  { name: 'hour', label: '时(整数)', minutes: 60 },
  { name: 'minute', label: '分(整数)', minutes: 1 },
] as const;

/**
 * `excludedBy` names the switch that has to be off before this one can be flipped, so an exclusive
 * pair must name each other. The order counts as well: the topic switch stands last because the
 * rendering cuts the list after two rows.
 */
const switches = [
  { name: 'intopValue', label: '是否显示置顶', excludedBy: null },
  { name: 'recommendIntopValue', label: '是否在推荐页面置顶', excludedBy: 'subjectInTopValue' },
  { name: 'subjectInTopValue', label: '是否只在当前话题下置顶', excludedBy: 'recommendIntopValue' },
] as const;

const RESET_MS = 2000;

/** An administrator pins a post for a time. Keep it mounted: what was entered outlasts a cancel. */
export function SquareTopModal({ listType, onClose, onPressRight, ...frame }: SquareTopModalProps) {
  const [values, setValues] = useState(startValues);
  const resetTimer = useTimer();

  // Number('') is 0, so an empty field adds nothing. A field has no upper limit: 30 hours and 90
  // minutes simply make 1890.
  const total = fields.reduce((sum, { name, minutes }) => sum + Number(values[name]) * minutes, 0);

  const confirm = () => {
    // One filled field is enough, since the empty ones count as 0. The return leaves before
    // anything is closed or reported.
    if (!fields.some(({ name }) => values[name])) return toast('请输入要置顶的时长');
    onClose();
    // These values belong to the render in which the button was pressed, so state that `onClose`
    // sets in the owner does not alter them.
    onPressRight(total, values.intopValue ? '1' : '0', values.recommendIntopValue, values.subjectInTopValue);
    // Until the timer fires, the fields and the total go on showing what was confirmed.
    resetTimer.start(() => setValues(startValues), RESET_MS);
  };
  // A refused flip leaves the state as it is, so the switch is given its old value again. With the
  // recommend switch on, a tap on the topic switch only shows the toast; the first has to be
  // turned off before. The plain pin switch has no rival and is not refused.
  const flip = ({ name, excludedBy }: (typeof switches)[number], on: boolean) => {
    if (excludedBy && values[excludedBy]) toast('置顶功能只能选择一种');
    else setValues({ ...values, [name]: on });
  };

  // The filling Pressable comes first and so lies behind the rest; `box-none` lets touches between
  // the controls fall through to it.
  return (
    <TcModal avoidsKeyboard {...frame} maskOpacity={0.3} maskStyle={styles.mask} onClose={onClose}>
      <View style={styles.card}>
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={Keyboard.dismiss} />
        <Text style={styles.title}>
          {tranlationText('置顶动态')}
          <Text style={styles.total}>{` ${total} `}</Text>
          {tranlationText('分钟')}
        </Text>
        <View pointerEvents="box-none" style={styles.fields}>
          {fields.map(({ name, label }) => (
            <View key={name} pointerEvents="box-none" style={styles.column}>
              <TextField
                accessibilityLabel={tranlationText(label)}
                keyboardType="number-pad"
                selectTextOnFocus
                value={values[name] || '0'}
                keep={digitsOf}
                onChangeText={(digits) => setValues({ ...values, [name]: digits })}
                underlineColorAndroid="transparent"
                style={styles.field}
              />
              <Text style={styles.unit}>{tranlationText(label)}</Text>
            </View>
          ))}
        </View>
        {switches.slice(0, listType === 'subject' ? 3 : 2).map((row) => (
          <View key={row.name} pointerEvents="box-none" style={styles.switchRow}>
            <Text style={styles.label}>{tranlationText(row.label)}</Text>
            <AppSwitch
              accessibilityLabel={tranlationText(row.label)}
              value={values[row.name]}
              onValueChange={(on) => flip(row, on)}
            />
          </View>
        ))}
        <DialogButtons confirmText="置顶" onCancel={onClose} onConfirm={confirm} />
      </View>
    </TcModal>
  );
}

// Taps on texts reach the ground behind them, which hides the keyboard.
const passive = { pointerEvents: 'none' } as const;

const styles = StyleSheet.create({
  mask: { backgroundColor: '#000' },
  card: {
    width: scaleSizeW(620),
    padding: scaleSizeW(36),
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  title: { ...textStyles.title, ...passive, textAlign: 'center' },
  total: { color: colors.danger },
  fields: {
    flexDirection: 'row',
    gap: scaleSizeW(20),
    marginTop: scaleSizeW(32),
    marginBottom: scaleSizeW(16),
  },
  column: { flex: 1 },
  field: {
    ...textStyles.title,
    height: scaleSizeW(84),
    padding: 0,
    borderRadius: radii.medium,
    textAlign: 'center',
    backgroundColor: colors.soft,
    outlineColor: colors.main,
  },
  unit: { ...textStyles.note, ...passive, marginTop: scaleSizeW(8), textAlign: 'center' },
  switchRow: {
    height: scaleSizeW(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { ...textStyles.body, ...passive },
});
