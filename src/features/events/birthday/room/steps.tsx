/*
 * Supplies the content of the two steps of the room application: the list of conditions, and the
 * field for the birthday number with its rules. Both components draw from props and hold no state.
 * The page owns the loaded `info`, the chosen number and the picker that a press on the field
 * opens. Fields missing from `info` become 0 or an empty list, so both can be drawn before the
 * answer is in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import type { RoomApplicationInfo, RoomCondition } from '../../state/birthdayRequests';

/** What an applicant must have, and what this user has. */
export function Conditions({ info }: { info: RoomApplicationInfo }) {
  // Anything that yields no rows becomes an empty list, which leaves just the two headings.
  const checkList: RoomCondition[] = readRows(info.check_list) ?? [];
  // `check_value` is what the user has and `value` what is needed, so 3 and 10 read "（3/10）". The
  // mark follows the server's `status` alone: the numbers are not compared here, and 10/10 without
  // a status is still shown as unmet. Rows carry no id, so their position serves as the key.
  return (
    <>
      <Text style={styles.title}>{tranlationText('申请特殊生日房')}</Text>
      <Text style={styles.subtitle}>{tranlationText('需 要 满 足 以 下 条 件')}</Text>
      {checkList.map(({ text, check_value, value, status }, index) => (
        <View key={index} style={styles.condition}>
          <Text style={styles.conditionText}>
            {tranlationText(`${index + 1}.${textOf(text)}（${check_value ?? 0}/${value ?? 0}）`)}
          </Text>
          <Text
            accessibilityLabel={tranlationText(status ? '已满足' : '未满足')}
            style={[styles.mark, { color: status ? '#3544E6' : '#F46565' }]}
          >
            {status ? iconGlyphs.chosen : iconGlyphs.cross}
          </Text>
        </View>
      ))}
    </>
  );
}

interface NumberChoiceProps {
  info: RoomApplicationInfo;
  /**
   * Digits of the chosen day, or "" before a choice, which shows the prompt in its place.
   */
  roomNumber: string;
  onPressField: () => void;
}

export function NumberChoice({ info, roomNumber, onPressField }: NumberChoiceProps) {
  // Built on each render because the first rule contains the years from `info`: 1960 and 2006 give
  // "1960~2006", and missing ones give "0~0". The texts also serve as React keys below, so no two
  // rules may be the same.
  const rules = [
    `1.需满足18周岁才可申请，可申请的年份为：${info.year_min ?? 0}~${info.year_max ?? 0}`,
    '2.申请通过后，房间发送到申请人我的房间里，自动拥有房契',
    '3.获得房间后，如果申请人3个月时间内不登陆，房间将被收回',
    '4.生日房间房契不能转让',
    '5.提交申请后，会在3个工作日内审核完成',
  ];
  // The sentences are cut by hand so that each piece gets a rule beneath it, like lined paper.
  // Each piece is translated by itself, so a translation has to be cut at the same places.
  return (
    <>
      <RuledLine text="请根据生日选择对应房间号，房间号唯一，已" />
      <RuledLine text="有的房间号不可被再次选择～" />
      <Text style={styles.label}>{tranlationText('生日房号')}</Text>
      <Pressable accessibilityRole="button" onPress={onPressField} style={styles.field}>
        <Text style={roomNumber ? styles.number : styles.prompt}>
          {roomNumber || tranlationText('点击选择生日房号')}
        </Text>
      </Pressable>
      <RuledLine text="选好房间号提交申请后，请等待审核通过。通过后" />
      <RuledLine text="房间将发送到申请人账号下我的房间中" />
      <View style={styles.rules}>
        {rules.map((rule) => (
          <Text key={rule} style={styles.rule}>
            {tranlationText(rule)}
          </Text>
        ))}
      </View>
    </>
  );
}

/**
 * The line is the bottom border of the surrounding view. It spans the full width, however short
 * the text is.
 */
function RuledLine({ text }: { text: string }) {
  return (
    <View style={styles.ruled}>
      <Text style={styles.ruledText}>{tranlationText(text)}</Text>
    </View>
  );
}

/**
 * `mark` needs the 'iconfont' family, because the signs for met and unmet are glyphs of an icon
 * font and not ordinary letters.
 */
const styles = StyleSheet.create({
  title: { ...textStyles.headline, textAlign: 'center', color: colors.deep },
  subtitle: {
    ...textStyles.note,
    marginTop: scaleSizeW(8),
    marginBottom: scaleSizeW(16),
    textAlign: 'center',
    color: colors.secondary,
  },
  condition: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(16),
    marginTop: scaleSizeW(16),
    padding: scaleSizeW(22),
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  conditionText: { ...textStyles.body, flex: 1 },
  mark: { fontFamily: 'iconfont', fontSize: setSpText(34) },
  ruled: { paddingVertical: scaleSizeW(8), borderBottomWidth: 1, borderBottomColor: colors.placeholder },
  ruledText: { ...textStyles.body, fontSize: setSpText(26) },
  label: { ...textStyles.name, marginTop: scaleSizeW(24), textAlign: 'center', color: colors.deep },
  field: {
    height: scaleSizeW(92),
    marginTop: scaleSizeW(12),
    marginBottom: scaleSizeW(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.medium,
    borderWidth: 1,
    borderColor: colors.main,
    backgroundColor: colors.soft,
  },
  prompt: { ...textStyles.body, color: colors.secondary },
  number: { ...textStyles.headline, letterSpacing: scaleSizeW(6), color: colors.deep },
  rules: { gap: scaleSizeW(8), marginTop: scaleSizeW(28) },
  rule: { ...textStyles.note, color: colors.secondary },
});
