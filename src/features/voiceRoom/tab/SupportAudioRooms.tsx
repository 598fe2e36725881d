/*
 * Shows voice rooms in a pager of their own, with a sub-tab for 全部 and one for each kind the
 * configuration allows. The kinds are read from the store once and the labels follow their order,
 * so one index serves the tab bar, the pages and the picker. A turn of the pager puts the key of
 * the new page in state, and that key decides which page is on show. A pick in the picker turns
 * the pager too, so it ends in the same state.
 */
import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { useAppStore } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { useEvent } from '@/ui/hooks/useEvent';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView, type PagedTabViewHandle } from '@/ui/tabs/PagedTabView';
import type { Showing } from '../shared/roomList/useRoomList';
import { ktvKindRooms, roomsIn } from '../state/roomSources';
import { roomStates, subscribeRooms, withdrawRooms } from '../state/roomStates';
import { listKinds, RoomFlatListView, RoomPage } from './roomPages';
import { type RoomKind, ShowAllTypeView } from './ShowAllTypeView';

/**
 * Lets the outer page ask which sub-tab is on show at the moment it needs to know, without keeping
 * a copy.
 */
export interface SupportAudioRoomsHandle {
  /** The key of the sub-tab on show. */
  getCurrentTab(): string;
}

const { VOICE_TYPE_ALL: ALL, VOICE_TYPE_KTV: KTV } = Constant;
const PICK_DELAY = 100;

/** "全部" and each configured kind once; nothing without a configured kind. */
function kindsOf(state: RootState): RoomKind[] {
  const kinds: RoomKind[] = [{ k: ALL, t: tranlationText('全部') }];
  for (const kind of state.checkRegisterReducer.audioRoomTypes) {
    // An entry without a key is dropped, one without showable counts as shown, and the first of
    // two equal keys wins. A configured kind with the key of 全部 is dropped too, because the list
    // starts with it.
    if (kind.k && kind.showable !== false && !kinds.some(({ k }) => k === kind.k)) kinds.push(kind);
  }
  return kinds.length > 1 ? kinds : [];
}

/** The voice rooms by kind. The kinds are those of the moment when the page is made. */
export const SupportAudioRooms = memo(function SupportAudioRooms(
  props: Showing & { ref?: Ref<SupportAudioRoomsHandle> },
) {
  const { isShown, isActive } = props;
  const { getState } = useAppStore();
  const [kinds] = useState(() => kindsOf(getState()));
  const [labels] = useState(() => kinds.map(({ k, t }) => (k === KTV ? 'KTV' : (t ?? ''))));
  const [currentTab, setCurrentTab] = useState<string>(ALL);
  const [isPicking, setPicking] = useState(false);
  const pager = useRef<PagedTabViewHandle>(null);
  // There is no dependency list, so the handle is renewed with each render and answers with the
  // latest currentTab.
  useImperativeHandle(props.ref, () => ({ getCurrentTab: () => currentTab }));

  // Starts or stops the updates for the KTV rooms already in the store. On any other sub-tab it
  // does nothing.
  const controlKTVChange = useEvent((on: boolean) => {
    if (currentTab !== KTV) return;
    if (on) subscribeRooms(roomsIn(getState(), ktvKindRooms), roomStates.ktvKind);
    else withdrawRooms(roomStates.ktvKind);
  });
  // Follows the outer page only: a change of sub-tab leaves isShown as it is and does not run
  // this.
  useEffect(() => controlKTVChange(isShown), [isShown]);

  const goToPage = useDebounce((index: number) => pager.current?.goToPage(index), PICK_DELAY);
  const renderPage = (index: number) => {
    const { k } = kinds[index];
    // One sub-page stays on show even while the outer page is hidden; isActive is what turns false
    // for it then.
    const showing = { isShown: k === currentTab, isActive: isShown && isActive };
    return k === KTV ? (
      <RoomPage {...listKinds.ktvKind} {...showing} />
    ) : (
      <RoomFlatListView childType={k} {...showing} />
    );
  };
  return (
    <>
      <PagedTabView
        ref={pager}
        lazy
        tabs={labels}
        onChangeTab={({ i }) => setCurrentTab(kinds[i].k)}
        renderPage={renderPage}
        renderTabBar={(bar) => (
          <AnimatedTabBar
            {...bar}
            showIndicator={false}
            normalTextStyle={styles.label}
            activeTextStyle={styles.label}
            tabButton={styles.tab}
            container={styles.bar}
            rightIcon={require('@assets/img/voiceTab/all_types.png')}
            rightLabel={tranlationText('全部类型')}
            onPressRight={() => setPicking(true)}
          />
        )}
      />
      <ShowAllTypeView
        visible={isPicking}
        audioTypes={kinds}
        currentKey={currentTab}
        onSelect={goToPage}
        cancelFunc={() => setPicking(false)}
      />
    </>
  );
});

const styles = StyleSheet.create({
  bar: { height: 38 },
  tab: { height: 38, marginLeft: scaleSizeW(44) },
  label: { fontSize: setSpText(26) },
});
