/*
 * Lists friends with coming birthdays and lets the user send a card to one of them. The chosen
 * friend lives in the store: a tapped cell writes it, and the send button and the delivery dialog
 * read it, so the parts need no props from each other. For a friend without a card the button
 * opens the sheet of cards, and a confirmed choice goes to the native side as a message. For a
 * friend who already has one it opens the dialog with the delivery time.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { countBirthdayEvents } from '@/features/message/state/chatLoads';
import { PillButton } from '@/ui/controls/PillButton';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useMount } from '@/ui/hooks/useMount';
import { EmptyFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { card, gradients, radii, textStyles } from '@/ui/theme/theme';
import { pageStyles } from '../../parts/pageStyles';
import { Backdrop } from '../../parts/pictures';
import { setCheckedBirthdayUser, setSendWishesVisible } from '../../state/birthdayActions';
import type { BirthdayTheme, BirthdayUser } from '../../state/birthdayRecords';
import { getBirthdayReminderList, getBirthdayThemes } from '../../state/birthdayRequests';
import { BirthdayCommonModal } from '../BirthdayCommonModal';
import { eventIdOf, isSent, themeNameOf } from '../cardRules';
import { party } from '../look';
import { BirthdayWishesModal } from './BirthdayWishesModal';
import { ReminderCell } from './ReminderCell';

declare global {
  interface RouteParams {
    BirthdayWishes: undefined;
  }
}

/**
 * Stands outside the component, so its identity never changes. That works because ReminderCell
 * finds out from the store whether it is chosen, and the list need not render again for a new
 * choice.
 */
const renderReminder = (reminder: BirthdayUser) => <ReminderCell reminder={reminder} />;

/** Friends whose birthdays come up, and the way to send one of them a card. */
export default function BirthdayWishes() {
  const dispatch = useAppDispatch();
  const reminders = useAppSelector(({ birthday }) => birthday.reminderList);
  // The server counts a reminder as read once it has been listed.
  const paging = usePaging(getBirthdayReminderList(() => dispatch(countBirthdayEvents())));
  // The themes are requested on opening, before the sheet needs them. The cleanup clears the
  // chosen friend because the store outlives the screen: otherwise the next visit would begin with
  // the send button already enabled for the old choice.
  useMount(() => {
    dispatch(getBirthdayThemes());
    return () => void dispatch(setCheckedBirthdayUser(null));
  });

  return (
    <View style={pageStyles.party}>
      <Backdrop covers source={require('@assets/img/birthday/background.jpg')} />
      <PageHeader
        title={tranlationText('生日提醒')}
        containerStyle={pageStyles.clearHeader}
        rightComponent={() => <HistoryButton />}
      />
      <View style={styles.card}>
        <Image source={require('@assets/img/birthday/cake.png')} style={styles.cake} />
        <Text style={styles.motto}>
          {tranlationText('虽不能陪你度过这特别的日子\n但我的祝福依旧准时送上~')}
        </Text>
        <PagedList
          testID="birthday-reminders"
          rows={reminders}
          idOf={eventIdOf}
          renderRow={renderReminder}
          paging={paging}
          threshold={0.1}
          columns={3}
          footer={null}
          empty={<EmptyFace text="最近没有好友过生日" />}
        />
      </View>
      <SendButton />
      <DeliveryDialog />
    </View>
  );
}

/**
 * The button shows a picture and no text, so the accessibility label is what a screen reader can
 * announce.
 */
function HistoryButton() {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText('贺卡记录')}
      onPress={() => onPress(() => push('BirthdayWishesHistory'))}
      style={styles.history}
    >
      <Image source={require('@assets/img/birthday/gift_default.png')} style={sized(60)} />
    </Pressable>
  );
}

/**
 * One button with two jobs, decided by the chosen friend. With nobody chosen it is disabled, and
 * `hasCard` is false, so it shows the text for sending.
 */
function SendButton() {
  const dispatch = useAppDispatch();
  const friend = useAppSelector(({ birthday }) => birthday.checkedBirthdayUser);
  const themes = useAppSelector(({ birthday }) => birthday.birthdayThemes);
  const [wishesVisible, setWishesVisible] = useState(false);
  const afterClose = useAfterClose();
  const hasCard = !!friend && isSent(friend);

  // Each answer closes the sheet first, a cancelled one included. Confirming without a theme, as
  // when the list is empty, sends nothing.
  const onSendWishes = (confirm: boolean, theme: BirthdayTheme | undefined) => {
    setWishesVisible(false);
    if (!confirm || !theme || !friend) return;
    // The records are turned into plain objects before they leave for the native side, which
    // cannot work with Immutable's types.
    const params = { user: friend.toObject(), bless_config: theme.toObject() };
    // The message is held rather than sent at once. The sheet below gets
    // `afterClose.onAnimationEnd`, which ties the sending to the end of its animation, so the
    // sheet has to be told to close before this line.
    afterClose.hold(() => sendMessage({ action: 'ACTION_SET_BLESS_CONFIG', params }));
  };

  return (
    <>
      <PillButton
        colors={gradients.pink}
        text={hasCard ? '查看赠送时间' : '送上祝福'}
        disabled={!friend}
        disabledOpacity={0.3}
        onPress={() => (hasCard ? dispatch(setSendWishesVisible({ visible: true })) : setWishesVisible(true))}
        style={styles.send}
      />
      <BirthdayWishesModal
        list={themes}
        visible={wishesVisible}
        onClick={onSendWishes}
        onAnimationEnd={afterClose.onAnimationEnd}
      />
    </>
  );
}

/**
 * Describes whichever friend is chosen at the moment, so the choice must stay in place while the
 * dialog is open. Visibility is a flag in the store, which lets code outside this component open
 * it; the send button does so for a friend who already has a card.
 */
function DeliveryDialog() {
  const dispatch = useAppDispatch();
  const visible = useAppSelector(({ birthday }) => birthday.sendSuccessVisible);
  const time = useAppSelector(({ birthday }) => textOf(birthday.checkedBirthdayUser?.send_time_str));
  const theme = useAppSelector((state) => themeNameOf(state, state.birthday.checkedBirthdayUser?.theme_type));
  return (
    <BirthdayCommonModal
      visible={visible}
      message={tranlationText(
        `生日贺卡-${theme}赠送成功，会在${time}给朋友准时送达，在此之前好友不会收到礼物消息`,
      )}
      buttonText={tranlationText('确定')}
      onClick={() => dispatch(setSendWishesVisible({ visible: false }))}
    />
  );
}

/**
 * The cake is pulled up by the same 120 units that the card leaves free above itself, so it rises
 * out of the card into that gap; change the two together. The send button's bottom margin takes
 * the larger of the device padding and 36 scaled units, so with a padding of 0 it still keeps 36.
 */
const styles = StyleSheet.create({
  history: { height: 44, justifyContent: 'center', paddingHorizontal: scaleSizeW(28) },
  card: {
    ...card,
    flex: 1,
    marginTop: scaleSizeW(120),
    marginHorizontal: scaleSizeW(30),
    paddingHorizontal: scaleSizeW(15),
    paddingBottom: scaleSizeW(12),
    borderRadius: radii.sheet,
  },
  cake: { width: scaleSizeW(400), height: scaleSizeW(200), marginTop: -scaleSizeW(120), alignSelf: 'center' },
  motto: { ...textStyles.body, marginVertical: scaleSizeW(14), textAlign: 'center', color: party.ink },
  send: {
    marginTop: scaleSizeW(28),
    marginHorizontal: scaleSizeW(110),
    marginBottom: Math.max(BOTTOM_PADDING, scaleSizeW(36)),
  },
});
