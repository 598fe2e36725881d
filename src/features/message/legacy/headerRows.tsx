import type { ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { RedHot } from '@/ui/controls/RedHot';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { Avatar } from '../parts/Avatar';
import { enterFamilyChat } from '../parts/enterFamilyChat';
import { FamilyPicture } from '../parts/FamilyPicture';
import { COMPACT_PICTURE_SIZE } from '../parts/FriendItem';
import { usePendingRequests } from '../parts/usePendingRequests';
import { MessageRow, rowStyles } from '../shared/MessageRow';
import { familyOf } from '../state/conversationKinds';

const HEIGHT = scaleSizeW(120);

/** Leads to the friend requests. */
export function FriendHeaderItem() {
  const { pending, newCount } = usePendingRequests();
  const open = useThrottle(() => push('NewFriend'), 1000);
  return (
    <LinkRow sign={require('@assets/img/message/new_friends.png')} onPress={open}>
      <Text style={rowStyles.title}>{tranlationText('新朋友')}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.fill}>
        <Pressable accessible={false} onPress={open} style={rowStyles.line}>
          {pending.map(({ id, image }) => (
            <Avatar key={id} address={image} size={scaleSizeW(60)} />
          ))}
        </Pressable>
      </ScrollView>
      <RedHot number={newCount} />
    </LinkRow>
  );
}

/** The chat of the user's family, or the way to find one. */
export function GroupMessageItem() {
  const family = useAppSelector(familyOf);
  const chat = useAppSelector((state) => state.familyChatReducer.data);
  const open = useThrottle(() => (family?.gid ? enterFamilyChat(family) : push('GroupList')), 1000);
  if (!family) {
    return (
      <LinkRow sign={require('@assets/img/message/no_family.png')} onPress={open}>
        <Text numberOfLines={1} style={[rowStyles.text, styles.fill]}>
          {tranlationText('您还没有家族消息，快找个家族加入吧')}
        </Text>
      </LinkRow>
    );
  }
  return (
    <MessageRow
      height={HEIGHT}
      picture={<FamilyPicture family={family} size={COMPACT_PICTURE_SIZE} />}
      title={family.name ?? ''}
      text={chat?.message || tranlationText('点击查看详情...')}
      time={chat?.time}
      unread={chat?.unreadNumber}
      onPress={open}
    />
  );
}

function LinkRow({ sign, onPress, children }: { sign: number; onPress: () => void; children: ReactNode }) {
  return (
    <Pressable onPress={onPress} style={[rowStyles.row, styles.row]}>
      <Image source={sign} style={styles.sign} />
      {children}
      <Text style={styles.arrow}>{iconGlyphs.arrow}</Text>
      <View style={rowStyles.divider} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { height: HEIGHT, gap: scaleSizeW(12) },
  sign: { width: COMPACT_PICTURE_SIZE, height: COMPACT_PICTURE_SIZE, marginRight: scaleSizeW(10) },
  fill: { flex: 1 },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(24), color: colors.quiet },
});
