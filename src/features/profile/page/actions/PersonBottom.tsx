/*
 * Builds the row of actions at the foot of another user's profile and carries them out. The
 * component decides from the user record which buttons apply, and Bar merely draws those it is
 * given and reports the taps. Every tap passes the tourist gate before its action runs. Following
 * is left to the page, while friend requests, chat and gifts start here. An answered friend
 * request loads the user afresh, which updates the page and, after an acceptance, the local friend
 * data.
 */
import { Fragment, memo, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { callOnce } from '@/core/api/callOnce';
import { openChatMessage, showNativeGift, shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { insertFriend, watchFriendRemoval } from '@/socialData/localDatabase';
import type { ProfileUser } from '@/socialData/serverUser';
import { getFriendList } from '@/socialData/state/friendActions';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { COLOR_AAAEBF, colors } from '@/ui/theme/theme';
import { Glyph } from '../../parts/Glyph';
import { lookOf } from '../../parts/look';
import { SectionPanel } from '../../parts/SectionPanel';
import { hasPrivacyBit } from '../../state/ProfileUser';
import { requestProfileUser } from '../../state/profileRequests';
import { type FriendRequestAnswer, FriendRequestModal } from './FriendRequestModal';

interface PersonBottomProps {
  id: string;
  userInfo: ProfileUser;
  isConcern: boolean;
  remark: string;
  mode: string;
  from?: string;
  /** A gift that is sent from here plays on the page of this key. */
  pageKey: string;
  /** Follows, or ends the following. */
  onPressFollow: () => void;
  updateUserInfo: (user: ProfileUser) => void;
}

interface BarButton {
  key: 'concern' | 'addFriend' | 'sendMessage' | 'sendGift';
  label: string;
  /**
   * Hidden buttons are filtered out before Bar sees them, so they leave no gap and no stray
   * separator.
   */
  isShown: boolean;
  /**
   * Draws the label in grey, as for a user who is already followed.
   */
  isQuiet?: boolean;
  hasDot?: boolean;
  run(): void;
}

/** What the viewer can do with another user, along the lower edge of their profile. */
export const PersonBottom = memo(function PersonBottom(props: PersonBottomProps) {
  const { id, userInfo: user, isConcern, remark, mode, onPressFollow } = props;
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  // Holding both dialogs in one state keeps them from being open together.
  const [dialog, setDialog] = useState<'unfollow' | 'friendRequest' | null>(null);
  // The service may take a moment to list a new friend as one.
  const [hasAccepted, setAccepted] = useState(false);
  const close = () => setDialog(null);

  const addFriend = () => {
    // The dispatch tells whether the request was sent. The analytics event below depends on that
    // and on the page's origin, not on the service's reply, whereas the toast waits for success.
    const isSent = dispatch(
      callOnce(`addFriend:${id}`, {
        api: apiPaths.API_ADD_FRIEND,
        method: 'GET',
        body: { friend_id: id },
        success: () => toast('好友申请已发送'),
      }),
    );
    if (isSent && props.from === 'recommendFriends')
      shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_PROFILE_ADD);
  };

  const reload = (answer: FriendRequestAnswer) => {
    // The watch must start before the request goes out, so that isRemoved can tell of a removal
    // made while the reply is on its way.
    const isRemoved = watchFriendRemoval(id);
    dispatch(
      requestProfileUser({ user_id: id }, (fresh) => {
        // The page takes the fresh record after either answer; the steps below are for an
        // acceptance that still holds.
        props.updateUserInfo(fresh);
        if (answer === 'reject' || isRemoved()) return;
        setAccepted(true);
        // id comes last in the spread, so the page's own id wins over one in the fresh record. The
        // friend list is requested from the callback, not alongside the insert.
        insertFriend({ ...fresh, id }, () => dispatch(getFriendList(1)));
      }),
    );
  };

  const { image, sex, name, conversation_id } = user;
  // With is_friend still false but hasAccepted true this is false, so the follow and add buttons
  // disappear without waiting for the service.
  const isStranger = !user.is_friend && !hasAccepted;
  // The order here is the order on the bar. Ending a follow and answering a request go through a
  // dialog, while following and adding act at once. Messages are offered to friends, to anyone if
  // the user's privacy is unset or 0, and otherwise only with the ENABLE_STRANGER_CHAT bit. A
  // friend therefore sees two buttons: message and gift.
  const buttons: BarButton[] = [
    {
      key: 'concern',
      label: isConcern ? '取消关注' : '关注',
      isShown: isStranger,
      isQuiet: isConcern,
      run: isConcern ? () => setDialog('unfollow') : onPressFollow,
    },
    {
      key: 'addFriend',
      label: user.has_be_friend_req ? '通过好友申请' : '加好友',
      isShown: isStranger,
      hasDot: user.has_be_friend_req,
      run: user.has_be_friend_req ? () => setDialog('friendRequest') : addFriend,
    },
    {
      key: 'sendMessage',
      label: '发私信',
      isShown: !!user.is_friend || !user.privacy || hasPrivacyBit(user, Constant.ENABLE_STRANGER_CHAT),
      // The viewer's remark is used as the name in the chat; an empty one falls back to the user's
      // own name.
      run: () => openChatMessage({ id, image, sex, conversation_id, name: remark || name }),
    },
    {
      key: 'sendGift',
      label: '送礼物',
      isShown: true,
      run: () => showNativeGift({ ...user, id }, props.pageKey),
    },
  ];

  return (
    <>
      <Bar
        mode={mode}
        buttons={buttons.filter(({ isShown }) => isShown)}
        onTap={({ run }) => onPress(() => withAccount(run))}
      />
      <RemindModal
        visible={dialog === 'unfollow'}
        remindText={tranlationText('确定取消关注吗?')}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('确定')}
        rightButtonOnpress={onPressFollow}
        onClose={close}
      />
      <FriendRequestModal
        visible={dialog === 'friendRequest'}
        userId={id}
        onAnswered={reload}
        onClose={close}
      />
    </>
  );
});

function Bar({
  buttons,
  mode,
  onTap,
}: {
  buttons: BarButton[];
  mode: string;
  onTap: (button: BarButton) => void;
}) {
  const { isDark, page } = lookOf(mode);
  const color = isDark ? '#FFFFFF' : colors.text;
  // Each button after the first brings its separator along, so four buttons get three. The key
  // sits on the Fragment because the two are siblings in the row.
  const row = buttons.map((button, index) => (
    <Fragment key={button.key}>
      {index > 0 ? (
        <View style={[styles.separator, { backgroundColor: isDark ? '#FFFFFF' : '#EEEEEE' }]} />
      ) : null}
      <TouchableOpacity accessibilityRole="button" onPress={() => onTap(button)} style={styles.button}>
        <View>
          <Text style={[styles.label, { color: button.isQuiet ? COLOR_AAAEBF : color }]}>
            {tranlationText(button.label)}
          </Text>
          {button.hasDot ? <Glyph name="redDot" size={40} color="red" style={styles.dot} /> : null}
        </View>
      </TouchableOpacity>
    </Fragment>
  ));
  // On iOS a bottom inset is replaced by a smaller fixed gap: 34 becomes scaleSizeW(20). An iOS
  // inset of 0 stays 0, and other platforms keep BOTTOM_PADDING as it is.
  const paddingBottom = isIOS() && BOTTOM_PADDING > 0 ? scaleSizeW(20) : BOTTOM_PADDING;
  return (
    <View style={[styles.bar, { paddingBottom, backgroundColor: page }]}>
      {isDark ? (
        <SectionPanel mode={mode} style={styles.row}>
          {row}
        </SectionPanel>
      ) : (
        <View style={styles.row}>{row}</View>
      )}
    </View>
  );
}

/**
 * The dot is placed absolutely with negative offsets, so it hangs outside the label's corner
 * without shifting the centred text.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    boxShadow: '0px -2px 12px rgba(20, 14, 50, 0.16)',
  },
  row: { height: scaleSizeW(100), paddingHorizontal: 0, flexDirection: 'row', alignItems: 'center' },
  separator: { width: scaleSizeW(1), height: scaleSizeW(20) },
  button: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: setSpText(26), fontWeight: '600' },
  dot: { position: 'absolute', top: scaleSizeW(-18), right: scaleSizeW(-26) },
});
