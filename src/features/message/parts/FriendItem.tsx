import { memo } from 'react';
import { Text } from 'react-native';
import { rnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { scaleSizeW } from '@/core/utils/screen';
import type { FriendRow } from '@/socialData/types';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { sexPicture } from '@/ui/pictures/SexIcon';
import { rowStyles } from '../shared/MessageRow';
import { Avatar } from './Avatar';
import { FriendFrame, vipColorOf } from './FriendFrame';
import { friendName, openChatWith, openProfileOf } from './openPerson';
import { StatusBlock, talkRoomTypes, useFriendStatus } from './StatusBlock';

export const COMPACT_ROW_HEIGHT = scaleSizeW(132);
export const COMPACT_PICTURE_SIZE = scaleSizeW(80);

/** A friend in the search and on the older message page. */
export const FriendItem = memo(function FriendItem({ item }: { item: FriendRow }) {
  const openProfile = useThrottle(() => openProfileOf(item), 1000);
  const color = vipColorOf(item);
  const status = useFriendStatus(item.status, talkRoomTypes);
  const follow = () => {
    if (status.isMiniGame) openChatWith(item);
    else if (status.roomId) rnEnterNativeRoom(status.roomId, '', status.gameType ?? '');
    else openProfile();
  };
  return (
    <FriendFrame
      friend={item}
      height={COMPACT_ROW_HEIGHT}
      avatar={<Avatar address={item.image} size={COMPACT_PICTURE_SIZE} corner={sexPicture(item.sex === 1)} />}
      name={
        <Text numberOfLines={1} style={[rowStyles.title, color ? { color: `#${color}` } : null]}>
          {friendName(item)}
        </Text>
      }
      status={<StatusBlock status={status} onPress={status.canFollow ? follow : undefined} />}
      statusLeadsOn={status.canFollow}
      onPress={openProfile}
    />
  );
});

export const renderFriendItem = (friend: FriendRow) => <FriendItem item={friend} />;
