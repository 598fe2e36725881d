import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { onFeedback } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';
import { EntryTile } from '../parts/EntryTile';
import { followedHostsText, openFollowedHosts } from '../parts/followedHosts';
import { showsBirthdays } from '../state/chatLoads';
import { JoinFamilyPrompt, NotifSettings } from './banners';
import { FeedbackModal } from './FeedbackModal';

const size = { width: scaleSizeW(220), height: scaleSizeW(100) };

/** What stands above the conversations. `onPressItem` hears every tap, also one that the tap guard drops. */
export const MessageHeader = memo(function MessageHeader({ onPressItem }: { onPressItem: () => void }) {
  const qrCode: string = useAppSelector((state) => state.checkRegisterReducer.data?.wechat_qr || '');
  const unreadFeedback = useAppSelector((state) => state.feedback.feedbackData.unreadNumber);
  const followed = useAppSelector(followedHostsText);
  const hasBirthdays = useAppSelector(showsBirthdays);
  const unreadBirthdays = useAppSelector((state) => state.birthday.unreadEventCount);
  const [asksForFeedback, setAsksForFeedback] = useState(false);

  const tap = (action: () => void) => () => {
    onPressItem();
    onPress(action);
  };
  return (
    <View style={styles.header}>
      <NotifSettings />
      <JoinFamilyPrompt tap={tap} />
      <View style={styles.entries}>
        <EntryTile
          picture={require('@assets/img/message/entry_feedback.png')}
          title="用户反馈"
          size={size}
          badge={unreadFeedback}
          onPress={tap(() => (qrCode ? setAsksForFeedback(true) : onFeedback()))}
        />
        <EntryTile
          picture={require('@assets/img/message/entry_follow.png')}
          title="我的关注"
          size={size}
          onPress={tap(openFollowedHosts)}
        >
          <Text numberOfLines={1} style={styles.counts}>
            {followed}
          </Text>
        </EntryTile>
        {hasBirthdays ? (
          <EntryTile
            picture={require('@assets/img/message/entry_birthday.png')}
            title="生日提醒"
            size={size}
            badge={unreadBirthdays}
            onPress={tap(() => push('BirthdayWishes'))}
          />
        ) : null}
      </View>
      {qrCode ? (
        <FeedbackModal visible={asksForFeedback} qrCode={qrCode} onClose={() => setAsksForFeedback(false)} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(20),
    paddingBottom: scaleSizeW(12),
    gap: scaleSizeW(20),
  },
  entries: { flexDirection: 'row', gap: scaleSizeW(15) },
  counts: { fontSize: setSpText(24), lineHeight: setSpText(34), color: colors.onMain },
});
