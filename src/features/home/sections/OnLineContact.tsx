/*
 * Shows the friends who are online in a horizontal strip, in one form for the classic and tabbed
 * homes and another for the menu home. Both take their cells, scroll ref and refresh action from
 * `useOnlineFriends`, so a tap means the same on each. A refresh dispatches a request, and the new
 * friends arrive through the store, not as a result. The two differ when nobody is online: one
 * shows a hint, the other disappears.
 */
import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { enterRoom, openChatMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { getGameStatus } from '@/core/utils/gameStatus';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { openProfile } from '@/features/profile/shared/openProfile';
import { getMoreFriendStatus } from '@/socialData/state/friendStatusActions';
import type { FriendStatusEntry } from '@/socialData/state/friendStatusDataReducer';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { Rows } from '@/ui/page/SectionGuard';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { isThemed } from '../state/homeSelectors';
import { FriendCell } from './FriendCell';
import { isInRoom, miniGameName } from './friendStatus';
import { SectionTitle } from './SectionTitle';

/** The page of eight online friends, what a tap on one does, and the way to the next eight. */
function useOnlineFriends(large: boolean) {
  const { dispatch, getState } = useAppStore();
  // The whole list is drawn; nothing here cuts it to a page, so its length is up to the store.
  const friends = useAppSelector(({ friendStatusDataReducer }) => friendStatusDataReducer.data);
  const list = useRef<ScrollView>(null);
  const guard = useTapGuard(1000);

  const actionFriendView = useEvent((friend: FriendStatusEntry) => {
    // The defaults replace only `undefined`; a null from the status would pass through.
    const { game_status, room_id = '', type, child_type = '' } = getGameStatus(friend.status);
    const { image, id, sex, name, conversation_id } = friend;
    // The order decides: a friend in a mini game gets a chat even if the status also names a room,
    // one outside any room gets the profile, and the rest lead into the room. The one-second guard
    // covers the profile branch alone.
    if (miniGameName(getState(), type)) openChatMessage({ image, id, sex, name, conversation_id });
    else if (!isInRoom(game_status)) guard(() => openProfile(id, { userInfo: friend }));
    else enterRoom({ room_id, room_password: '', room_type: type, child_type, where: 'home_online' });
  });

  return {
    list,
    cells: friends.map((friend) => (
      <FriendCell key={friend.id} friend={friend} large={large} onPress={actionFriendView} />
    )),
    fetchMoreFriendStatus() {
      // The ref is empty while no ScrollView is rendered, yet `OnLineContact` still offers the
      // refresh button then, hence the `?.`. Scrolling back lets the next friends be seen from the
      // first one.
      list.current?.scrollTo({ x: 0, animated: true });
      dispatch(getMoreFriendStatus());
    },
  };
}

/** The online friends of the classic and the tabbed home. */
export function OnLineContact() {
  // One or two friends leave the strip half empty, so a picture fills the rest: in a window 360
  // wide its box is 360 / 2 + 30 = 210 beside one friend and 360 / 4 + 30 = 120 beside two. Zero
  // friends take the other branch, so the division never meets a zero.
  const { list, cells, fetchMoreFriendStatus } = useOnlineFriends(false);
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>{tranlationText('好友在线')}</Text>
        <RefreshButton label="换一批" onPress={fetchMoreFriendStatus} />
      </View>
      {cells.length === 0 ? (
        <Text style={styles.empty}>{tranlationText('当前没有好友在线，快去游戏中添加好友吧~')}</Text>
      ) : (
        <ScrollView ref={list} horizontal showsHorizontalScrollIndicator={false}>
          <Rows>{cells}</Rows>
          {cells.length <= 2 ? (
            <View style={[styles.footer, { width: WINDOW_WIDTH / (2 * cells.length) + 30 }]}>
              <Image source={require('@assets/img/home/no_more_friends.png')} style={styles.noMore} />
            </View>
          ) : null}
        </ScrollView>
      )}
    </View>
  );
}

/** Those of the menu home; nothing while nobody is online. */
export function HomeOnLineContactModule() {
  const { list, cells, fetchMoreFriendStatus } = useOnlineFriends(true);
  const themed = useAppSelector(isThemed);
  // Title and refresh button go as well, so only a change in the store can bring the section back.
  if (cells.length === 0) return null;
  return (
    <>
      <SectionTitle text="在线狼友">
        <RefreshButton
          label="换一批 "
          color={themed ? colors.onMain : undefined}
          onPress={fetchMoreFriendStatus}
        />
      </SectionTitle>
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.largeCells}
      >
        <Rows>{cells}</Rows>
      </ScrollView>
    </>
  );
}

function RefreshButton({
  label,
  color = colors.quiet,
  onPress,
}: {
  /**
   * Handed to `tranlationText` as it stands, so the trailing space in the menu home's label is
   * part of what is looked up.
   */
  label: string;
  /**
   * An explicit `undefined`, as the menu home passes without a theme, also gives the default.
   */
  color?: string;
  onPress: () => void;
}) {
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onPress} style={styles.refresh}>
      <Text style={[styles.refreshText, { color }]}>{tranlationText(label)}</Text>
      <Text style={[styles.refreshText, styles.glyph, { color }]}>{iconGlyphs.refresh}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  section: { width: scaleSizeW(690), marginTop: scaleSizeW(24), marginBottom: scaleSizeW(50) },
  titleRow: { minHeight: 30, marginBottom: scaleSizeW(12), flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: setSpText(30), fontWeight: '500', color: colors.strong },
  empty: {
    marginVertical: scaleSizeW(40),
    fontSize: setSpText(24),
    color: colors.quiet,
    textAlign: 'center',
  },
  footer: { marginTop: 12, alignItems: 'center' },
  noMore: { width: 70, height: 70 },
  largeCells: { paddingHorizontal: scaleSizeW(30), gap: scaleSizeW(20) },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(4) },
  refreshText: { fontSize: setSpText(24) },
  glyph: { fontFamily: 'iconfont' },
});
