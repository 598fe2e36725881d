/*
 * Shows one friend in the reminder list: picture, name and birthday, with marks for chosen, card
 * sent and new. A tap writes the reminder to the store as the chosen friend, and the cell reads
 * the store to learn whether that is itself. The cells thus act as a radio group without the list
 * knowing of the choice.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { useShownName } from '@/ui/hooks/useShownName';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { setCheckedBirthdayUser } from '../../state/birthdayActions';
import type { BirthdayUser } from '../../state/birthdayRecords';
import { isBirthdayToday, isSent } from '../cardRules';
import { party } from '../look';

export function ReminderCell({ reminder }: { reminder: BirthdayUser }) {
  const dispatch = useAppDispatch();
  const name = useShownName(reminder.user_id, reminder.name);
  // Selects a boolean instead of the chosen record, so when the choice moves, the store update
  // renders just the cells whose answer flips. Comparing `event_id` keeps the mark when a reload
  // replaces the record objects.
  const isChosen = useAppSelector(
    ({ birthday }) => birthday.checkedBirthdayUser?.event_id === reminder.event_id,
  );
  const isToday = isBirthdayToday(reminder);
  // The order of the children is the order of painting: the veil for a sent card covers the
  // picture, while the check mark and the badge lie above the veil. A reminder without `is_read`
  // counts as new. On the day itself a fixed text replaces the date, and a missing date leaves the
  // line empty.
  return (
    <View style={styles.cell}>
      <Pressable
        accessibilityRole="radio"
        accessibilityLabel={name}
        aria-checked={isChosen}
        onPress={() => dispatch(setCheckedBirthdayUser(reminder))}
        style={[styles.ring, isChosen && styles.chosen]}
      >
        <UserPicture uri={reminder.image} size={128} showLoading />
        {isSent(reminder) ? (
          <View style={styles.sent}>
            <Text style={textStyles.button}>{tranlationText('已送')}</Text>
          </View>
        ) : null}
        {isChosen ? <Image source={require('@assets/img/birthday/mark.png')} style={styles.mark} /> : null}
        {reminder.is_read ? null : (
          <View style={styles.fresh}>
            <Text style={styles.freshText}>{tranlationText('新')}</Text>
          </View>
        )}
      </Pressable>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={[styles.day, isToday && styles.today]}>
        {tranlationText(isToday ? '今日生日' : (reminder.birthday_str ?? ''))}
      </Text>
    </View>
  );
}

/**
 * Without `as const` the values would widen to `string`, which the style types do not accept once
 * this is spread into them.
 */
const round = { alignItems: 'center', justifyContent: 'center', borderRadius: radii.round } as const;

/**
 * The ring is 148 wide with a border of 5, so 138 remain inside and the picture of 128 has a gap
 * of 5 all round. The border is there in both states and choosing changes just its colour, so
 * nothing moves. The veil has no offsets: the ring's centring places it exactly over the picture.
 */
const styles = StyleSheet.create({
  cell: { width: scaleSizeW(220), alignItems: 'center', paddingVertical: scaleSizeW(16) },
  ring: { ...sized(148), ...round, borderWidth: scaleSizeW(5), borderColor: party.soft },
  chosen: { borderColor: party.accent },
  sent: { ...sized(128), ...round, position: 'absolute', backgroundColor: colors.mask },
  mark: { ...sized(60), position: 'absolute', right: -scaleSizeW(16), bottom: -scaleSizeW(8) },
  fresh: {
    ...sized(38),
    ...round,
    position: 'absolute',
    top: 0,
    right: -scaleSizeW(6),
    backgroundColor: colors.danger,
  },
  freshText: { fontSize: setSpText(20), color: '#fff' },
  name: { ...textStyles.body, maxWidth: scaleSizeW(196), marginTop: scaleSizeW(8), color: colors.strong },
  day: { ...textStyles.note, color: party.faint },
  today: { fontWeight: 'bold', color: party.accent },
});
