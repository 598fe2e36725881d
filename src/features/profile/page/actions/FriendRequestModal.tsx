/*
 * Asks the viewer to accept or refuse a friend request and sends the choice to the service. Both
 * buttons lead into send, which looks up everything that differs between the answers in one table.
 * The dialog closes at once, while the store, the caller and the analytics hear of the answer only
 * after success.
 */
import { StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { acceptFriendRequest, refuseFriendRequest } from '@/features/message/state/friendRequestActions';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { TcModal } from '@/ui/dialog/TcModal';
import { card, dimmingMask, textStyles } from '@/ui/theme/theme';

/**
 * Keeps the endpoint, the reported word and the store action of an answer together.
 * FriendRequestAnswer is derived from the keys, so a new entry here widens that type too.
 */
const answers = {
  accept: { api: apiPaths.API_ACCEPT_FRIEND, decide_result: '同意', decided: acceptFriendRequest },
  reject: { api: apiPaths.API_REJECT_FRIEND, decide_result: '拒绝', decided: refuseFriendRequest },
};

export type FriendRequestAnswer = keyof typeof answers;

interface FriendRequestModalProps {
  visible: boolean;
  /** Who has asked. */
  userId: string;
  /** The service has taken the answer. */
  onAnswered: (answer: FriendRequestAnswer) => void;
  onClose: () => void;
}

export function FriendRequestModal({ visible, userId, onAnswered, onClose }: FriendRequestModalProps) {
  const dispatch = useAppDispatch();

  const send = (answer: FriendRequestAnswer) => {
    const { api, decide_result, decided } = answers[answer];
    // The store action is dispatched before onAnswered, so the caller's follow-up work starts
    // after it.
    const success = () => {
      dispatch(decided({ id: userId }));
      onAnswered(answer);
      shushuReport(analyticsEvents.EVENT_FRIEND_REQUEST_DEAL_WITH, { decide_result, scene: '个人profile' });
    };
    // Closing does not wait for the reply, so a failed request leaves the dialog closed.
    onClose();
    // The key holds the user but not the answer, so callOnce treats accepting and refusing the
    // same person as one call.
    dispatch(
      callOnce(`friendRequest:${userId}`, { api, body: { friend_id: userId }, loading: true, success }),
    );
  };

  return (
    <TcModal visible={visible} onClose={onClose} maskStyle={dimmingMask}>
      <View style={styles.card}>
        <Text style={styles.text}>{tranlationText('对方已经向你发出好友申请')}</Text>
        <DialogButtons
          cancelText="拒绝"
          confirmText="成为好友"
          onCancel={() => send('reject')}
          onConfirm={() => send('accept')}
        />
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  card: { ...card, width: scaleSizeW(580), padding: scaleSizeW(40) },
  text: { ...textStyles.title, marginTop: scaleSizeW(24), marginBottom: scaleSizeW(16), textAlign: 'center' },
});
