/*
 * Renders the form of an activity as a scrolling column of rows. The values belong to the parent:
 * an edit goes out through `onChange` as a partial change, and the next `form` prop brings the
 * result back. Each start time has a row of its own, with an action beside it that adds or removes
 * a time. The recruitment rows exist only while their switch is on. The date picker and the choice
 * of a background are also supplied by the parent.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { onFeedback } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { useAppSelector } from '@/core/store/connect';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_HEIGHT } from '@/core/utils/sizes';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { RoleTick } from '../shared/RoleTick';
import { formatStartTime } from '../state/Activity';
import { type ActivityForm, type ChangeForm, roleKeys, SHORT_TEXT, timeRowAction } from './activityForm';
import { LineInputItem } from './LineInputItem';

interface FormProps {
  form: ActivityForm;
  onChange: ChangeForm;
}

interface FormPageProps extends FormProps {
  /**
   * Gets the row's index in `dateArray`, which tells the parent which time is being chosen.
   */
  showDatePicker: (row: number) => void;
  /** The choice of a background. */
  children: ReactNode;
}

/**
 * Shared by the room number and the host's id. `keyboardType` only picks the keyboard and does not
 * keep other characters from being pasted.
 */
const number = { keyboardType: 'number-pad', maxLength: SHORT_TEXT } as const;

export function FormPage({ form, onChange, showDatePicker, children }: FormPageProps) {
  const { displayInRoom, dateArray } = form;
  // Binds the value and its change to the same key: `field('roomNumber')` reads `form.roomNumber`
  // and reports `{ roomNumber: text }`.
  const field = (name: 'roomNumber' | 'masterID' | 'activityTheme' | 'activityDetail') => ({
    value: form[name],
    onChangeText: (text: string) => onChange({ [name]: text }),
  });
  // Given to both the row and its icon, so a press on either side flips the setting.
  const flipInRoom = () => onChange({ displayInRoom: !displayInRoom });
  // Only the entry that `timeRowAction` picks is spread into the row. `none` brings no icon, and
  // LineInputItem then leaves out the right-hand button.
  const timeActions = (row: number) => ({
    add: {
      rightIcon: iconGlyphs.plus,
      rightLabel: '添加时间',
      // A new row starts as null, which shows the placeholder until a time is picked.
      onPressRight: () => pressInPlace(() => onChange({ dateArray: [...dateArray, null] })),
    },
    remove: {
      rightIcon: iconGlyphs.remove,
      rightLabel: '删除时间',
      // Filtering by index removes just this row, even if another holds the same time or is null
      // too. Afterwards the next time moves up into this place, where the second tap of a double
      // tap would hit it; the change therefore goes through `pressInPlace`.
      onPressRight: () =>
        pressInPlace(() => onChange({ dateArray: dateArray.filter((_, other) => other !== row) })),
    },
    none: {},
  });
  // `keyboardShouldPersistTaps="handled"` lets a button react to the first tap while the keyboard
  // is open, instead of that tap only closing the keyboard.
  return (
    // On iOS the list itself makes room, and brings the field that has focus into view.
    <KeyboardRoom style={styles.page} enabled={!isIOS()} keyboardVerticalOffset={NAV_HEIGHT}>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <LineInputItem
          {...field('roomNumber')}
          {...number}
          placeholder="请输入活动房号"
          constainr={styles.section}
        />
        <LineInputItem
          itemType="label"
          placeholder="展示在房间内"
          value={displayInRoom ? tranlationText('展示在房间内') : ''}
          rightIcon={displayInRoom ? iconGlyphs.chosen : iconGlyphs.notChosen}
          rightLabel="展示在房间内"
          rightIconStyle={displayInRoom && styles.accent}
          onPress={flipInRoom}
          onPressRight={flipInRoom}
        />
        <LineInputItem {...field('masterID')} {...number} placeholder="请输入活动主持人ID" />
        {dateArray.map((time, row) => (
          <LineInputItem
            key={row}
            itemType="label"
            placeholder="请输入活动日期"
            value={time === null ? '' : formatStartTime(time)}
            onPress={() => showDatePicker(row)}
            rightIconStyle={styles.accent}
            {...timeActions(row)[timeRowAction(row, dateArray.length) ?? 'none']}
          />
        ))}
        <LineInputItem
          {...field('activityTheme')}
          maxLength={SHORT_TEXT}
          placeholder="请输入活动主题"
          constainr={styles.section}
        />
        <LineInputItem {...field('activityDetail')} multiline placeholder="请输入活动宣传语（简介）" />
        <LineInputItem
          itemType="switch"
          placeholder="招募信息"
          switchTitle="是否需要招募"
          switchValue={form.recruitStatus}
          onPress={(recruitStatus) => onChange({ recruitStatus })}
          constainr={styles.section}
        />
        {form.recruitStatus && <Recruitment form={form} onChange={onChange} />}
        <Text style={styles.heading}>
          {tranlationText('活动海报')}
          <Text style={styles.size}>{tranlationText('(推荐尺寸：750x1334)')}</Text>
        </Text>
        {children}
        <Text role="link" onPress={() => onFeedback()} style={styles.help}>
          {tranlationText('如需发布帮助，请【联系客服】')}
        </Text>
      </ScrollView>
    </KeyboardRoom>
  );
}

/**
 * The roles, the text and the chat setting live in the parent's form, so they outlast this
 * component when the recruitment switch goes off and on again.
 */
function Recruitment({ form: { recruitRoles, recruitContent, chatStatus }, onChange }: FormProps) {
  // Only the titles come from the store; `roleKeys` sets the number and order of the ticks. A role
  // that the map lacks still gets its tick, with an empty title.
  const recruitMap = useAppSelector(({ activity }) => activity.recruitMap);
  const ticks = roleKeys.map((role) => {
    const isChosen = recruitRoles.includes(role);
    // Makes a new array and leaves the form's own untouched. An added role goes to the end, so the
    // list keeps the order of ticking, not that of `roleKeys`.
    const flipped = isChosen ? recruitRoles.filter((other) => other !== role) : [...recruitRoles, role];
    return (
      <RoleTick
        key={role}
        role="checkbox"
        title={recruitMap.get(role)?.title ?? ''}
        isChosen={isChosen}
        onPress={() => onChange({ recruitRoles: flipped })}
      />
    );
  });
  return (
    <>
      <LineInputItem
        itemType="custom"
        value={tranlationText('招募人员')}
        rightComponent={<View style={styles.roles}>{ticks}</View>}
      />
      <LineInputItem
        multiline
        value={recruitContent}
        onChangeText={(text) => onChange({ recruitContent: text })}
        placeholder="请填写招募简介（本次活动的内容是XXX，需要合作方/赞助方/制图/主持人提供XXX，我可以给合作方/赞助方/制图/主持人提供XXX）"
      />
      <LineInputItem
        itemType="switch"
        placeholder="报名招募时可直接与发布者私聊"
        switchValue={chatStatus}
        onPress={(isOn) => onChange({ chatStatus: isOn })}
        constainr={styles.open}
      />
      <Text style={styles.note}>{tranlationText('若开启了不接受陌生人消息，按钮开启陌生人也不能私聊')}</Text>
    </>
  );
}

/**
 * `open` drops the lower border of the chat row, so that it and the note beneath read as one
 * block. `size` resets the weight because a nested Text inherits the heading's.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  section: { marginTop: scaleSizeW(16) },
  accent: { color: colors.accent },
  roles: { flexDirection: 'row', gap: scaleSizeW(22) },
  open: { borderBottomWidth: 0 },
  note: {
    ...textStyles.note,
    paddingHorizontal: scaleSizeW(20),
    paddingBottom: scaleSizeW(20),
    backgroundColor: colors.card,
  },
  heading: { ...textStyles.name, marginTop: scaleSizeW(28), marginHorizontal: scaleSizeW(20) },
  size: { ...textStyles.note, fontWeight: '400' },
  help: {
    ...textStyles.note,
    marginTop: scaleSizeW(10),
    marginBottom: scaleSizeW(40) + BOTTOM_PADDING,
    alignSelf: 'center',
    color: colors.deep,
  },
});
