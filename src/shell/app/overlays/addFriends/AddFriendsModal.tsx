import { StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { callApi } from '@/core/api/callApi';
import { showToast, shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { navigate } from '@/core/routing/navigationService';
import { readRows } from '@/core/store/answers';
import type { InvitingUser } from '@/core/store/state/popUps';
import type { AppDispatch } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { colors, textStyles } from '@/ui/theme/theme';
import { CardHeader } from './CardHeader';
import { invitationText } from './invitingUser';
import { PhotoRow } from './PhotoRow';

interface AddFriendsModalProps {
  visible?: boolean;
  addFriendsModal: InvitingUser;
  onClose: () => void;
  dispatch: AppDispatch;
}

const SHOWN_PHOTOS = 3;

/**
 * The card of somebody who shared an invitation. Only its own buttons close it, and it is gone before anything else
 * happens.
 */
export function AddFriendsModal({
  visible = false,
  addFriendsModal: user,
  onClose,
  dispatch,
}: AddFriendsModalProps) {
  const showProfile = () => {
    onClose();
    navigate('PersonalInfo', { userId: user.id, userInfo: user });
  };
  const accept = () => {
    onClose();
    dispatch(acceptFriend(user.id));
  };
  return (
    <TcModal name="AddFriendsModal" visible={visible} wrapStyle={styles.wrap}>
      <View style={styles.card}>
        <CardHeader user={user} onDetail={showProfile} />
        <View style={styles.body}>
          <PhotoRow photos={(readRows(user.photos) ?? []).slice(0, SHOWN_PHOTOS)} />
          <Text style={styles.text}>{tranlationText(invitationText(user))}</Text>
          <View style={styles.buttons}>
            {user.isFriend ? (
              <PillButton {...button} text="我知道了" onPress={onClose} />
            ) : (
              <>
                <PillButton {...button} quiet text="稍后处理" onPress={onClose} />
                <PillButton {...button} text="同 意" onPress={accept} />
              </>
            )}
          </View>
        </View>
      </View>
    </TcModal>
  );
}

const acceptFriend = (friend_id: string) =>
  callApi({
    api: '/friend/accept',
    body: { friend_id },
    success: ({ message }) => {
      if (message) showToast(message);
      shushuReport(analyticsEvents.EVENT_FRIEND_REQUEST_DEAL_WITH, {
        decide_result: '同意',
        scene: '分享好友',
      });
    },
  });

const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0,0,0,0.7)' },
  card: {
    width: scaleSizeW(490),
    borderRadius: scaleSizeW(36),
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  body: { gap: scaleSizeW(22), paddingVertical: scaleSizeW(26), paddingHorizontal: scaleSizeW(24) },
  text: { ...textStyles.body, fontSize: setSpText(26), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: scaleSizeW(22) },
  button: { width: scaleSizeW(204) },
});

const button = { size: 'medium', noRepeatTime: 2000, style: styles.button } as const;
