/*
 * Shows the announcements held in the store as a carousel of cards in a modal window. The outer
 * component decides whether the window is visible, from the caller's wish, the other dialogs and
 * two dialogs that a card can open; the inner one reads the list and draws the cards. A tap on a
 * card's picture or message dispatches `followLink`, while the close button only calls
 * `cancelFunc`, so being open stays the caller's state.
 */
import { useCallback, useMemo } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { Announcement } from '@/core/store/state/announcementReducer';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { DialogWindow } from '@/ui/dialog/DialogWindow';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { FastImage } from '@/ui/pictures/FastImage';
import { Carousel } from '@/ui/tabs/Carousel';
import { followLink } from './followLink';

interface AnnouncementDialogProps {
  adModalVisible?: boolean;
  cancelFunc?: () => void;
}

/**
 * Goes to both dialog hooks, which have to mean the same dialog.
 */
const NAME = 'AnnouncementDialog';
const WIDTH = 0.68 * WINDOW_WIDTH;
/**
 * In a window 400 points wide a card is 272 wide and about 335 high.
 */
const HEIGHT = 1.23 * WIDTH;

/** The service's announcements as a row of cards. It waits while another dialog is the current one. */
export function AnnouncementDialog({ adModalVisible = false, cancelFunc }: AnnouncementDialogProps) {
  // A card's link can open these two, which would otherwise wait unseen until the announcements are closed.
  const givesWay = useAppSelector(({ app, birthday }) =>
    Boolean(app.addFriendsModal || birthday.birthdayPopData?.visible),
  );
  // The hook has to come first in this chain: behind `adModalVisible &&` it would be skipped in
  // some renders, and React needs the same hooks each time. Since `adModalVisible` is left alone
  // while the dialog gives way, the announcements come back by themselves when the other dialog is
  // gone.
  const visible = useMayShow(NAME) && adModalVisible && !givesWay;
  useModalMark(NAME, visible);

  return (
    <DialogWindow animationType="fade" visible={visible} onRequestClose={cancelFunc}>
      {/* On Android a modal window is a root of its own, which the app's gesture root doesn't reach. */}
      <GestureHandlerRootView style={styles.backdrop}>
        <Cards onClose={cancelFunc} />
      </GestureHandlerRootView>
    </DialogWindow>
  );
}

function Cards({ onClose }: { onClose?: () => void }) {
  const dispatch = useAppDispatch();
  const announcementList = useAppSelector((state) => state.announcement.announcementList);
  // `toArray` builds a new array on each call; the memo keeps one array until the store's list
  // changes.
  const announcements = useMemo<Announcement[]>(() => announcementList.toArray(), [announcementList]);

  const customItem = useCallback(
    ({ img, type, jump_url, custom_style }: Announcement) => {
      // Following a link doesn't call `onClose`. If the link opens one of the two dialogs above,
      // `givesWay` hides the cards for that time only.
      const follow = () => dispatch(followLink(type, jump_url));
      return (
        <View style={styles.card}>
          {img ? (
            <Pressable testID="announcement-picture" accessibilityRole="link" onPress={follow}>
              <FastImage
                source={{ uri: img }}
                defaultSource={require('@assets/img/home/announcement_loading.png')}
                showLoading
                showErrorImage={false}
                style={styles.card}
              />
            </Pressable>
          ) : (
            <TextCard {...custom_style} onPress={follow} />
          )}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={tranlationText('关闭')}
            onPress={onClose}
            style={styles.close}
          >
            <Image source={require('@assets/img/home/announcement_close.png')} style={styles.closePicture} />
          </Pressable>
        </View>
      );
    },
    [dispatch, onClose],
  );

  return (
    <Carousel
      data={announcements}
      renderItem={customItem}
      height={HEIGHT}
      itemWidth={WIDTH}
      sideScale={0.9}
    />
  );
}

/**
 * The card of an announcement without a picture. Only the message text follows the link, not the
 * title or the space around it. A missing or empty colour falls back to white for the title and
 * purple for the message, and a long message scrolls inside its box.
 */
function TextCard(props: Announcement['custom_style'] & { onPress: () => void }) {
  const { title, title_color, message, message_color, onPress } = props;
  return (
    <>
      <Image source={require('@assets/img/home/announcement_bg.png')} style={styles.card} />
      <Text numberOfLines={2} style={[styles.title, { color: title_color || '#fff' }]}>
        {title}
      </Text>
      <ScrollView style={styles.messageBox} contentContainerStyle={styles.messageMargin}>
        <Text onPress={onPress} style={[styles.message, { color: message_color || '#3C007A' }]}>
          {message}
        </Text>
      </ScrollView>
    </>
  );
}

/**
 * The message box is measured in fractions of the card's width, but the title's top is fixed. With
 * a card 272 wide the box starts about 125 points from the top, and a title of two lines ends at
 * 44.1 + 2 × 22 = 88.1, so they don't overlap. Check this sum when changing a size.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: { width: WIDTH, height: HEIGHT, borderRadius: 16 },
  close: { position: 'absolute', top: 0, alignSelf: 'center', width: 70, height: 40, alignItems: 'center' },
  closePicture: { width: 36, height: 22.68, resizeMode: 'contain' },
  title: {
    position: 'absolute',
    top: 44.1,
    left: 0.1 * WIDTH,
    width: 0.8 * WIDTH,
    fontSize: 19,
    lineHeight: 22,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  messageBox: {
    position: 'absolute',
    left: 0.07 * WIDTH,
    bottom: 0.07 * WIDTH,
    width: 0.86 * WIDTH,
    height: 0.7 * WIDTH,
  },
  messageMargin: { padding: 8, paddingLeft: 10 },
  message: { fontSize: 13, lineHeight: 18 },
});
