/*
 * Draws one row of the card history, with the friend's picture, a sentence on who gave which card,
 * and a button with the day of delivery. The row carries a theme type rather than a name, so the
 * name is looked up in the store. The picture leads to the friend's profile, while the button
 * hands the whole card to the host to display.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useShownName } from '@/ui/hooks/useShownName';
import { GradientView } from '@/ui/pictures/GradientView';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { card, gradients, radii, textStyles } from '@/ui/theme/theme';
import type { BirthdayUser } from '../../state/birthdayRecords';
import { deliveryDay, themeNameOf } from '../cardRules';
import { party } from '../look';

/** A greeting card that was sent or received. */
export function CardRow({ row }: { row: BirthdayUser }) {
  const name = useShownName(row.user_id, row.name);
  // Selects a string, so the row is drawn again when the name arrives but not for unrelated
  // changes of the state. A theme no longer on offer gives "".
  const theme = useAppSelector((state) => themeNameOf(state, row.theme_type));
  // Without a `user_id` the press does nothing.
  const showFriend = () => row.user_id && openProfile(row.user_id);
  // The record is turned into an object first, as the message carries its fields to the host.
  const showCard = () => sendMessage({ action: 'ACTION_BIRTHDAY_CARD_DETAIL', params: row.toObject() });
  // Only 'recv' reads as received; any other `action_type`, or none, reads as sent. Verb and card
  // name are joined before translation, so "赠送了我" and "蛋糕" are looked up as "赠送了我蛋糕". The date
  // lies inside the second pressable and opens the card as well.
  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={() => onPress(showFriend)}>
        <UserPicture uri={row.image} size={100} showLoading />
      </Pressable>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.deed}>
          {tranlationText(`${row.action_type === 'recv' ? '赠送了我' : '您赠送'}${theme}`)}
        </Text>
      </View>
      <Pressable accessibilityRole="button" onPress={() => onPress(showCard)} style={styles.open}>
        <GradientView colorsArray={gradients.pink} style={styles.button}>
          <Text style={styles.buttonText}>{tranlationText('查看')}</Text>
        </GradientView>
        <Text style={textStyles.caption}>{deliveryDay(row)}</Text>
      </Pressable>
    </View>
  );
}

/**
 * `texts` takes the width left between picture and button, and its lines are cut off there.
 */
const styles = StyleSheet.create({
  row: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(22),
    marginHorizontal: scaleSizeW(30),
    marginBottom: scaleSizeW(18),
    padding: scaleSizeW(24),
  },
  texts: { flex: 1, gap: scaleSizeW(6) },
  deed: { ...textStyles.note, color: party.accent },
  open: { alignItems: 'center', gap: scaleSizeW(10) },
  button: { paddingHorizontal: scaleSizeW(34), paddingVertical: scaleSizeW(8), borderRadius: radii.round },
  buttonText: { ...textStyles.note, fontWeight: '600', color: '#fff' },
});
