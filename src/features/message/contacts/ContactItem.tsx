/*
 * Draws one friend as a row and decides where a tap leads. `useFriendStatus` turns the status text
 * into a room, a game type and a mini-game flag, which `follow` uses to choose between chat,
 * profile and room. `FriendFrame` lays out the parts; the name is drawn by a host view, and the
 * tags are read from the store by friend id, apart from the row's own data.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { useAppSelector } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import type { FriendRow } from '@/socialData/types';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { RNShimmerLabel } from '@/ui/hostViews/RNShimmerLabel';
import { GradientView } from '@/ui/pictures/GradientView';
import { sexPicture } from '@/ui/pictures/SexIcon';
import { colors } from '@/ui/theme/theme';
import { Avatar } from '../parts/Avatar';
import { FriendFrame, vipColorOf } from '../parts/FriendFrame';
import { friendName, openChatWith, openProfileOf } from '../parts/openPerson';
import { StatusBlock, talkRoomTypes, useFriendStatus } from '../parts/StatusBlock';
import { PICTURE_SIZE, ROW_HEIGHT } from '../shared/MessageRow';

/**
 * Built once on import, so every row passes the same array to the hook.
 */
const silentTypes = [...talkRoomTypes, 'solo_sing', Constant.ROOM_TYPE_VEXOR];

/** A friend on the contacts page: the row opens the profile, the status follows the friend. */
export const ContactItem = memo(function ContactItem({ item }: { item: FriendRow }) {
  const status = useFriendStatus(item.status, silentTypes);
  // At most one opening per second. `follow` uses the same function, so a tap on the status and
  // one on the row share that limit.
  const openProfile = useThrottle(() => openProfileOf(item), 1000);

  const follow = () => {
    const { isMiniGame, roomId, gameType } = status;
    // Comes before the room check because a mini-game status can carry a room as well:
    // '3:5:123:game_jumps' opens the chat and does not enter 123.
    if (isMiniGame) return openChatWith(item);
    // Without a room there is nothing to follow, so the status acts like the rest of the row.
    if (!roomId) return openProfile();
    // For other game types this is false, and spreading false adds no field, so `enter_room_from`
    // is sent for audio rooms only.
    const origin = gameType === Constant.GAME_TYPE_AUDIO && { enter_room_from: '好友跟房' };
    enterRoom({ room_id: roomId, room_password: '', room_type: gameType, where: 'friend', ...origin });
  };
  // The device keeps 0 for a sex that is not known.
  const isMale = !item.sex || item.sex === 1;
  return (
    <FriendFrame
      friend={item}
      height={ROW_HEIGHT}
      avatar={<Avatar address={item.image} size={PICTURE_SIZE} corner={sexPicture(isMale)} showLoading />}
      name={<Name friend={item} />}
      tags={<Tags friendId={item.id} />}
      status={<StatusBlock status={status} gilds onPress={() => press('contactItem_enterRoom', follow)} />}
      statusLeadsOn
      onPress={openProfile}
    />
  );
});

function Name({ friend }: { friend: FriendRow }) {
  // Written without "#", also in the fallback; the host view gets it in this form twice, in the
  // JSON style and as `newNameColor`.
  const color = vipColorOf(friend) || '404258';
  const fontSize = setSpText(28);
  // The host view takes its text style as a JSON string. The width is a third of the window plus
  // 20 with an active VIP and plus 30 otherwise: 150 or 160 in a window of 390.
  return (
    <RNShimmerLabel
      setText={friendName(friend)}
      setStyle={JSON.stringify({ fontSize, color, fontWeight: 'bold' })}
      newNameColor={color}
      setNameEffect={friend.nameEffect ?? ''}
      style={{ fontSize, fontWeight: 'bold', width: WINDOW_WIDTH / 3 + (friend.vipInfo?.active ? 20 : 30) }}
    />
  );
}

function Tags({ friendId }: { friendId: string }) {
  // Selects only this friend's tags, so a change to another friend's entry does not by itself
  // render this row again.
  const tags = useAppSelector((state) => state.friendRequest.friendTagMap.get(friendId));
  const configTag = useAppSelector((state) => state.friendRequest.configTag);
  // No entry for the friend means no tag area at all.
  if (!tags) return null;
  return (
    <View style={styles.tags}>
      {readRows(tags)?.map(({ tag_type }) => {
        // The settings are keyed by text while a tag carries its type as a number: 1 is looked up
        // as '1'.
        const tag = configTag.get(String(tag_type));
        // A tag without settings or without a name is left out, for instance while the settings
        // have not arrived.
        if (!tag?.tag_name) return null;
        // 16 per character plus 28, but at least 60: one or two characters give 60, three give 76,
        // before scaling.
        const width = scaleSizeW(Math.max(tag.tag_name.length * 16 + 28, 60));
        // The type is the key, so a friend's tags need to differ in type.
        return (
          <GradientView
            key={tag_type}
            colorsArray={tag.tag_colors}
            gradientDirection="maindiagonal"
            style={[styles.tag, { width }]}
          >
            <Text numberOfLines={1} style={styles.tagName}>
              {tranlationText(tag.tag_name)}
            </Text>
          </GradientView>
        );
      })}
    </View>
  );
}

/**
 * `tags` and `tag` share the height of 38, which is what hides a second line completely; change
 * them together.
 */
const styles = StyleSheet.create({
  // A tag that does not fit goes to a second line, out of sight, rather than being cut.
  tags: {
    flex: 1,
    height: scaleSizeW(38),
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSizeW(6),
    overflow: 'hidden',
  },
  tag: {
    height: scaleSizeW(38),
    borderRadius: scaleSizeW(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  tagName: { fontSize: setSpText(19), color: colors.onMain },
});
