/*
 * Draws the flying chess lobby and sends its four buttons on their way: the room list is pushed as
 * a screen, the other three open a dialog. One state names the open dialog, so no two show
 * together. A confirmed dialog hands its choice back here, where creating and searching are
 * dispatched as actions and a quick match enters the room directly after a short wait. The weekly
 * figures are requested on mount, and the player card reads them from the store itself.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING } from '@/core/utils/sizes';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { useMount } from '@/ui/hooks/useMount';
import { lettering, spread } from '../../parts/looks';
import { openOwnProfile } from '../../parts/OwnPlayer';
import { Backdrop, PictureButton } from '../../parts/pictures';
import { createRoom, getFlyingChessData, searchRoom } from '../../state/flyingChessActions';
import { CreateModal, QuickMatchModal, SearchModal } from './dialogs';
import { PlayerCard } from './PlayerCard';

/**
 * Merged into the app-wide route table; this screen takes no parameters.
 */
declare global {
  interface RouteParams {
    FlyingChess: undefined;
  }
}

/**
 * These are the keys of `ways` without 'room', which leads to a screen and has no dialog.
 */
type Dialog = 'enter' | 'create' | 'search';

/**
 * The keys double as the value of the dialog state, so renaming one here means renaming it in
 * `Dialog` and in the `visible` checks.
 */
const ways = {
  enter: { title: '快速匹配', isLarge: true, picture: require('@assets/img/fun_games/chess/enter.png') },
  create: { title: '创建房间', isLarge: true, picture: require('@assets/img/fun_games/chess/create.png') },
  room: { title: '房间列表', isLarge: false, picture: require('@assets/img/fun_games/chess/room.png') },
  search: { title: '搜索房间', isLarge: false, picture: require('@assets/img/fun_games/chess/search.png') },
};

/**
 * Gives back a handler instead of running the action, so that each press passes through the shared
 * `onPress` first.
 */
const guarded = (action: () => void) => () => onPress(action);
const openHelp = () => push('HtmlView', { url: '/hl/flying_chess/instruction' });
const openRank = () => push('HtmlView', { url: '/hl/flying_chess/app_rank', titleColor: 'transparent' });

/** The lobby of flying chess: the user's week, and four ways into a game. */
export default function FlyingChess() {
  // The whole store is taken because `getState` is called when the avatar is pressed: the profile
  // opens from the state of that moment, and the lobby need not subscribe to it.
  const { dispatch, getState } = useAppStore();
  const closeSelf = useCloseSelf();
  const [dialog, setDialog] = useState<Dialog | null>(null);
  const cancelFunc = () => setDialog(null);
  // A quick match has no request in between that could hold back a second press. Confirmations
  // less than 200 ms apart therefore end in one entry.
  const enterSoon = useDebounce(enterRoom, 200);
  // `useMount` may be given a function to run as cleanup; `void` makes sure that the dispatch's
  // result is not returned as one.
  useMount(() => void dispatch(getFlyingChessData()));

  // Called as a plain function, not used as a component. A component declared in here would be a
  // new type on each render, and its button would be mounted afresh every time.
  const way = (key: keyof typeof ways) => (
    <PictureButton
      picture={ways[key].picture}
      onPress={guarded(() => (key === 'room' ? push('FlyingChessList') : setDialog(key)))}
      style={ways[key].isLarge ? styles.large : styles.small}
    >
      <Text style={ways[key].isLarge ? styles.largeTitle : styles.smallTitle}>
        {tranlationText(ways[key].title)}
      </Text>
    </PictureButton>
  );

  // The three dialogs stay in the tree and learn from `visible` whether to show. The create and
  // search dialogs call `cancelFunc` themselves before they confirm, so their handlers here only
  // dispatch.
  return (
    <Backdrop
      picture={require('@assets/img/fun_games/chess/background.jpg')}
      color="#5BB4FF"
      style={{ paddingTop: NAV_PADDING }}
    >
      <View style={styles.header}>
        <PictureButton
          picture={require('@assets/img/fun_games/back.png')}
          label="返回"
          onPress={guarded(closeSelf)}
          style={styles.icon}
        />
        <PictureButton
          picture={require('@assets/img/fun_games/help.png')}
          label="帮助"
          onPress={guarded(openHelp)}
          style={styles.icon}
        />
      </View>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={spread}>
          <PlayerCard onPressAvatar={guarded(() => openOwnProfile(getState()))} />
          <PictureButton
            picture={require('@assets/img/fun_games/chess/rank.png')}
            onPress={guarded(openRank)}
            style={styles.rank}
          >
            <Text style={styles.rankTitle}>{tranlationText('排行榜')}</Text>
          </PictureButton>
        </View>
        <Image
          source={require('@assets/img/fun_games/chess/board.png')}
          resizeMode="contain"
          style={styles.board}
        />
        {way('enter')}
        {way('create')}
        <View style={spread}>
          {way('room')}
          {way('search')}
        </View>
      </ScrollView>
      <CreateModal
        visible={dialog === 'create'}
        cancelFunc={cancelFunc}
        confirmFunc={(room) => dispatch(createRoom(room))}
      />
      <QuickMatchModal
        visible={dialog === 'enter'}
        cancelFunc={cancelFunc}
        confirmFunc={(params) => {
          // The quick match dialog leaves hiding to its owner. It is closed at once, while the
          // entry follows after the wait with these params.
          cancelFunc();
          enterSoon(params);
        }}
      />
      <SearchModal
        visible={dialog === 'search'}
        cancelFunc={cancelFunc}
        confirmFunc={({ room_id }) => dispatch(searchRoom(room_id))}
      />
    </Backdrop>
  );
}

const SHADOW = 'rgba(30, 40, 120, 0.45)';

/**
 * Widths are cut for a 750 wide design: 690 plus 30 on either side. Two small buttons take 2 × 333
 * = 666 of the 690, and the 24 left between them match the vertical gap. `flexGrow` on both the
 * content and the board gives the board whatever height a tall screen has to spare; on a short one
 * the page scrolls.
 */
const styles = StyleSheet.create({
  header: { ...spread, height: scaleSizeW(104), paddingHorizontal: scaleSizeW(30) },
  icon: sized(64),
  content: {
    flexGrow: 1,
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(10),
    paddingBottom: BOTTOM_PADDING + scaleSizeW(50),
    gap: scaleSizeW(24),
  },
  rank: {
    ...sized(134, 164),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: scaleSizeW(14),
  },
  rankTitle: lettering(26, SHADOW),
  board: { ...sized(690, 200), flexGrow: 1 },
  large: { ...sized(690, 200), justifyContent: 'center', paddingLeft: scaleSizeW(56) },
  small: { ...sized(333, 160), justifyContent: 'center', paddingLeft: scaleSizeW(30) },
  largeTitle: lettering(60, SHADOW),
  smallTitle: lettering(36, SHADOW),
});
