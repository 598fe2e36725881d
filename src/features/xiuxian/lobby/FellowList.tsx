/*
 * Shows recommended players in a small scrolling list at the lobby's upper left. Rows come from
 * the store; tapping a row passes that player to `onClick`, and tapping the title dispatches a
 * request for new recommendations. The list's height is worked out once, when the module loads,
 * from the room the lobby has.
 */
import { memo, useCallback } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { PagedList } from '@/ui/list/PagedList';
import { inks, LOBBY_ROOM, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { PlayerAvatar, RealmBadge } from '../parts/Player';
import { updateXiuXianRecommendUsers } from '../state/requests';
import type { XiuXianInfo } from '../state/XiuXianInfo';
import type { OnClick } from './commands';

/**
 * Defined outside the component because a new function on each render would be a new component
 * type to React, which would remount the separators.
 */
const Separator = () => <View style={styles.separator} />;

/** Other players; a tap on the title brings others. */
export const FellowList = memo(function FellowList({ onClick }: { onClick: OnClick }) {
  const dispatch = useAppDispatch();
  const fellows = useAppSelector(({ xiuxian }) => xiuxian.recommendUsers);
  // Stays the same function while `onClick` does, so the list isn't given a new renderer on each
  // render. This and the `memo` above help only if the parent passes a stable `onClick`.
  const renderRow = useCallback(
    (fellow: XiuXianInfo) => (
      <Pressable role="button" testID="fellow" onPress={() => onClick('xianyou', fellow)} style={styles.cell}>
        <PlayerAvatar image={fellow.image} size={76} />
        <View style={styles.words}>
          <Text numberOfLines={1} style={writing(24)}>
            {tranlationText(fellow.name)}
          </Text>
          <RealmBadge player={fellow} />
        </View>
      </Pressable>
    ),
    [onClick],
  );
  // With `box-none` the wrapper takes no touches itself, so a tap between the title and the list
  // reaches what lies beneath. The tinted panel is added when there are rows, so an empty list
  // leaves no blank box. Pulling is off, which leaves the title as the way to refresh here.
  return (
    <View pointerEvents="box-none" style={styles.fellows}>
      <Plate
        source={require('@assets/img/xiuxian/zongmen_bg.png')}
        size={[260, 52]}
        onPress={() => dispatch(updateXiuXianRecommendUsers())}
        style={styles.title}
      >
        <Text style={writing(26, inks.gold, '600')}>{tranlationText('仙友列表')}</Text>
        <Image source={require('@assets/img/xiuxian/refresh.png')} style={sized(28)} />
      </Plate>
      <View style={[styles.window, fellows.size > 0 && styles.list]}>
        <PagedList
          rows={fellows}
          renderRow={renderRow}
          ItemSeparatorComponent={Separator}
          showsVerticalScrollIndicator={false}
          canPull={false}
          empty={null}
        />
      </View>
    </View>
  );
});

/**
 * One row's height, and also the floor for the list's. At a scale of 1, a lobby room of 900 gives
 * the full 420, one of 700 gives 292, and one of 450 would give 42 and is raised to 98.
 */
const CELL = scaleSizeW(98);

/** It ends above the user's picture, which is a button. In a low window that stands higher, but one row always shows. */
const HEIGHT = Math.max(CELL, Math.min(scaleSizeW(420), LOBBY_ROOM - scaleSizeW(408)));

/**
 * The window keeps its height when the list is empty; `list` adds just the look, and its hidden
 * overflow clips scrolling rows to the round corners.
 */
const styles = StyleSheet.create({
  fellows: { position: 'absolute', top: scaleSizeW(20), left: scaleSizeW(6), gap: scaleSizeW(4) },
  title: { flexDirection: 'row', gap: scaleSizeW(10) },
  window: { width: scaleSizeW(260), height: HEIGHT },
  list: { overflow: 'hidden', borderRadius: scaleSizeW(20), backgroundColor: 'rgba(34, 28, 92, 0.42)' },
  cell: {
    height: CELL,
    paddingHorizontal: scaleSizeW(10),
    flexDirection: 'row',
    alignItems: 'center',
  },
  words: { flex: 1, marginLeft: scaleSizeW(10), gap: scaleSizeW(2) },
  separator: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: scaleSizeW(16),
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
  },
});
