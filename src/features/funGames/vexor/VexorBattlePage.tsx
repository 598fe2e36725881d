/*
 * Lays out the lobby: a title with the group entry, buttons for the hall and the room search, and
 * two tabs of rows. The page holds the current tab and tells each list whether it is shown. Each
 * list reads its own rows from the store and hands `useTabPaging` the functions that build its
 * requests. On return from a screen of the host, only the list in view is loaded again.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { EmptyFace } from '@/ui/list/faces';
import { NO_MORE_TEXT } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { useTabPaging } from '@/ui/list/useTabPaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { bold, lettering, spread } from '../parts/looks';
import { Backdrop, PictureButton, Plate } from '../parts/pictures';
import type { VexorRow } from '../state/higGameState';
import { getNextVexorPage, getVexorPage, type VexorList } from '../state/vexorActions';
import { CrowdEntry } from './CrowdEntry';
import { useOnReturnFromHost } from './useOnReturnFromHost';
import { VEXOR_ROW_HEIGHT, VexorRowView } from './VexorRowView';
import { enterBattle, onClick, openHall, VEXOR } from './vexorClicks';
import { SearchVexorBattle } from './vexorDialogs';

declare global {
  interface RouteParams {
    VexorBattlePage: undefined;
  }
}

/**
 * Index 1 is the battle tab. The tab view and the `currentTab` state both start from this
 * constant; if they differed, the list in view would not be told that it is shown.
 */
const defaultCurrentTab = 1;

/** The lobby of the team battles: teams to join, battles to watch, the game's hall and its group chat. */
export default function VexorBattlePage() {
  // `PagedTabView` moves between its pages by itself. This copy of the index is there to work out
  // `isShown` for the lists.
  const [currentTab, setCurrentTab] = useState(defaultCurrentTab);
  return (
    <Backdrop picture={require('@assets/img/fun_games/vexor/background.jpg')} color="#000000">
      <PageHeader containerStyle={styles.clear} />
      <View style={styles.line}>
        <Plate picture={require('@assets/img/fun_games/vexor/title.png')} style={styles.titlePlate}>
          <Text style={styles.title}>{VEXOR}</Text>
        </Plate>
        <CrowdEntry />
      </View>
      <HeaderButtons />
      <PagedTabView
        lazy
        tabs={[tranlationText('组队召集'), tranlationText('观战')]}
        initialPage={defaultCurrentTab}
        onChangeTab={({ i }) => setCurrentTab(i)}
        renderTabBar={(bar) => (
          <AnimatedTabBar
            {...bar}
            showIndicator={false}
            outputOpacity={1}
            tabButton={styles.tab}
            normalTextStyle={styles.label}
            activeTextStyle={styles.activeLabel}
          />
        )}
        renderPage={(index) => (
          <Rows list={index === 0 ? 'vexorTeamList' : 'vexorBattleList'} isShown={index === currentTab} />
        )}
      />
    </Backdrop>
  );
}

/**
 * Keeps the search dialog's visibility here, so opening or closing it does not redraw the tabs and
 * their lists.
 */
function HeaderButtons() {
  const [searchVisible, setSearchVisible] = useState(false);
  // A confirmed room is entered through a 200 ms debounce, while the dialog is told to close
  // straight away.
  const enterSoon = useDebounce(enterBattle, 200);
  return (
    <View style={styles.line}>
      <PictureButton
        picture={require('@assets/img/fun_games/vexor/hall.png')}
        onPress={openHall}
        style={styles.button}
      >
        <Text style={styles.buttonText}>{tranlationText('游戏大厅')}</Text>
      </PictureButton>
      <PictureButton
        picture={require('@assets/img/fun_games/vexor/search.png')}
        onPress={() => onClick('search', () => setSearchVisible(true))}
        style={styles.button}
      >
        <Text style={styles.buttonText}>{tranlationText('查找房间')}</Text>
      </PictureButton>
      <SearchVexorBattle
        visible={searchVisible}
        cancelFunc={() => setSearchVisible(false)}
        confirmFunc={(room) => {
          setSearchVisible(false);
          enterSoon(room);
        }}
      />
    </View>
  );
}

/**
 * Defined outside the component, so the list gets the same function on each redraw and need not
 * take its rows for changed.
 */
const renderRow = (row: VexorRow) => <VexorRowView row={row} />;

/**
 * Both props are plain values, so `memo` skips a redraw of the page unless `isShown` has flipped
 * for this list. New rows still arrive, through the selector.
 */
const Rows = memo(function Rows({ list, isShown }: { list: VexorList; isShown: boolean }) {
  const rows = useAppSelector(({ higGame }) => higGame[list]);
  // The teams of an earlier visit are shown as they are, and paged on from.
  const [isHeld] = useState(list === 'vexorTeamList' && !rows.isEmpty());
  const paging = useTabPaging({
    isShown,
    isEmpty: rows.isEmpty(),
    isHeld,
    // Both builders take the state as an argument, so the page number and size come from the store
    // at the time of the request and not from the last render.
    first: (state) => getVexorPage(state, list, 1),
    // Null from here means that there is no further page to ask for, either because the list has
    // ended or because it is still empty.
    next: (state) => getNextVexorPage(state, list),
  });
  useOnReturnFromHost(() => {
    // Both tabs may be mounted, and each one hears of the return. Without this test the hidden
    // list would be loaded too.
    if (isShown) paging.reload();
  });
  // `rowHeight` has to equal the height that `VexorRowView` really takes. The list's name doubles
  // as its `testID`, by which the tests pull and scroll it.
  return (
    <View style={styles.page}>
      <PagedList
        testID={list}
        rows={rows}
        renderRow={renderRow}
        rowHeight={VEXOR_ROW_HEIGHT}
        initialNumToRender={6}
        paging={paging}
        onDark
        empty={<EmptyFace onDark text={NO_MORE_TEXT} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  line: { ...spread, marginBottom: scaleSizeW(16), paddingHorizontal: scaleSizeW(30) },
  titlePlate: { ...sized(380, 130), justifyContent: 'center', paddingLeft: scaleSizeW(130) },
  title: { ...lettering(70, '#e02020'), fontStyle: 'italic' },
  button: { ...sized(335, 170), justifyContent: 'center', paddingLeft: scaleSizeW(28) },
  buttonText: lettering(36, 'rgba(0, 0, 0, 0.5)'),
  tab: { marginLeft: scaleSizeW(36) },
  label: bold(34),
  activeLabel: bold(34, '#e02020'),
  page: { flex: 1, paddingBottom: BOTTOM_PADDING },
});
