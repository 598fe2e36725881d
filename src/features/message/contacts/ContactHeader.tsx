/*
 * Draws the four tiles and the search bar and sends each tap on its way: group chats to the host,
 * search and friend requests to screens of the app, sharing to the callback of the parent.
 * `usePendingRequests` supplies the faces and the badge on the tile for new friends. Opening that
 * tile also marks the requests as seen.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { Avatar } from '../parts/Avatar';
import { EntryTile } from '../parts/EntryTile';
import { usePendingRequests } from '../parts/usePendingRequests';
import { markRequestsSeen } from '../state/friendRequestChanges';

/**
 * Four widths of 155 and the side padding of 30 twice make 680 units before scaling;
 * `space-between` spreads what is left over between the tiles.
 */
const size = { width: scaleSizeW(155), height: scaleSizeW(106) };

/** Four entries and the search bar, above the friends. */
export const ContactHeader = memo(function ContactHeader({ onShare }: { onShare: () => void }) {
  const dispatch = useAppDispatch();
  const { pending, newCount } = usePendingRequests();
  // One guard is shared by the tiles and the search bar, so a new entry should go through it too
  // instead of getting its own.
  const guard = useTapGuard();

  // Runs inside the guard of its tile, so a tap that the guard holds back neither marks anything
  // nor opens the screen.
  const openRequests = () => {
    // The time is taken at the tap, not at rendering: requests may arrive while the header is on
    // screen, and an older time would not cover them.
    dispatch(markRequestsSeen(Date.now()));
    push('NewFriend');
  };
  // The prompt for sharing is not part of this tree. The parent mounts it beside the list, and the
  // header only gets `onShare`.
  return (
    <View style={styles.header}>
      <View style={styles.tiles}>
        <EntryTile
          picture={require('@assets/img/message/tile_group_chat.png')}
          title="群聊"
          size={size}
          onPress={() => guard(() => sendMessage({ action: 'ACTION_OPEN_GROUP_CHAT_LIST', params: {} }))}
        />
        <EntryTile
          picture={require('@assets/img/message/tile_add_friend.png')}
          title="添加好友"
          size={size}
          onPress={() => guard(() => push('SearchView', { searchType: 'contact' }))}
        />
        <EntryTile
          picture={require('@assets/img/message/tile_new_friend.png')}
          title="新朋友"
          size={size}
          badge={newCount}
          onPress={() => guard(openRequests)}
        >
          <View style={styles.faces}>
            {pending.map(({ id, image }) => (
              <View key={id} style={styles.face}>
                <Avatar address={image} size={scaleSizeW(26)} />
              </View>
            ))}
          </View>
        </EntryTile>
        <EntryTile
          picture={require('@assets/img/message/tile_share_friend.png')}
          title="分享邀请"
          size={size}
          onPress={() => guard(onShare)}
        />
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={() => guard(() => push('SearchLocalFriend'))}
        style={styles.search}
      >
        <Text style={styles.glyph}>{iconGlyphs.searchBar}</Text>
        <Text style={styles.hint}>{tranlationText('搜索昵称/备注/ID')}</Text>
      </Pressable>
    </View>
  );
});

/**
 * The faces overlap on purpose: a picture of 26 with a border of 2 on both sides is 30 wide, and
 * the margin of -18 starts the next one 12 further on. The border has the card colour, which sets
 * the pictures apart. The strip is positioned absolutely, so the number of faces does not move the
 * rest of the tile.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: scaleSizeW(30), paddingVertical: scaleSizeW(12), gap: scaleSizeW(22) },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  faces: { position: 'absolute', left: scaleSizeW(10), bottom: scaleSizeW(12), flexDirection: 'row' },
  face: {
    marginRight: -scaleSizeW(18),
    borderWidth: scaleSizeW(2),
    borderColor: colors.card,
    borderRadius: radii.round,
  },
  search: {
    height: scaleSizeW(68),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(10),
    borderRadius: radii.round,
    backgroundColor: colors.line,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(28), color: colors.quiet },
  hint: { ...textStyles.note, fontSize: setSpText(26) },
});
