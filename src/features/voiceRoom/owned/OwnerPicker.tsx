import { useMemo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { userIdOf } from '@/socialData/state/selectors';
import { EmptyFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import type { RoomUser } from '../state/roomUsersReducer';

/** A person in the room; `size` is the avatar's, in points. */
export function RoomUserLine({ user, size }: { user: RoomUser; size: number }) {
  return (
    <View style={styles.line}>
      <UserPicture uri={user.avatar} style={{ width: size, height: size, borderRadius: radii.round }} />
      <Text numberOfLines={1} style={[textStyles.body, styles.name]}>
        {user.name}
      </Text>
      {user.uid ? <Text style={textStyles.note}>{`ID:${user.uid}`}</Text> : null}
    </View>
  );
}

interface OwnerPickerProps {
  onPick: (user: RoomUser) => void;
  onCancel: () => void;
}

/** The others in the room, of whom one is to get the deed. */
export function OwnerPicker({ onPick, onCancel }: OwnerPickerProps) {
  const { data: roomUsers, hasArrived } = useAppSelector((state) => state.roomUsersReducer);
  const ownId = useAppSelector(userIdOf);
  const others = useMemo(() => roomUsers.filter(({ id }) => id !== ownId), [roomUsers, ownId]);
  return (
    <View style={styles.panel}>
      <Text style={[textStyles.title, styles.edge]}>{tranlationText('选择移交房契者')}</Text>
      <PagedList
        rows={others}
        empty={hasArrived ? <EmptyFace text="暂无可移交的在线玩家" /> : null}
        renderRow={(user) => (
          <TouchableOpacity testID="room-user" onPress={() => onPick(user)} style={styles.row}>
            <RoomUserLine user={user} size={40} />
          </TouchableOpacity>
        )}
      />
      <TouchableOpacity accessibilityRole="button" onPress={() => onCancel()} style={styles.cancel}>
        <Text style={[textStyles.name, styles.edge, styles.cancelText]}>{tranlationText('取消')}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: WINDOW_WIDTH - 50,
    height: (WINDOW_HEIGHT * 2) / 3,
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  edge: { paddingVertical: scaleSizeW(28), textAlign: 'center' },
  row: { height: 56, flexDirection: 'row', paddingHorizontal: scaleSizeW(36) },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(14) },
  name: { flex: 1 },
  cancel: { borderTopWidth: 1, borderColor: colors.line },
  cancelText: { color: colors.deep },
});
