/*
 * Builds the voice-room tab from the main tabs in the server's configuration. The chosen page is
 * held as a key, not as a place, and its place is worked out anew from the current tabs. A turn of
 * the pager sets that key; the store, the live updates and the pages then follow it. A tabIndex in
 * the route asks for a page: it decides where a new screen starts, and on an existing screen it
 * turns the pager and is then cleared.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { innerPagerSwipesFirst } from '@/core/platform/nestedPagers';
import { isIOS } from '@/core/platform/system';
import type { TabProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { NAV_PADDING } from '@/core/utils/sizes';
import { ThemeBackground } from '@/features/settings/shared/ThemeBackground';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView, type PagedTabViewHandle } from '@/ui/tabs/PagedTabView';
import { colors } from '@/ui/theme/theme';
import { getEnteredHistorys, updateAudioMainTabs } from '../state/voiceRoomActions';
import { labelOf, liveKeyOf, shownIndexOf } from './mainTabs';
import { RecommendVoiceHome } from './recommend/RecommendVoiceHome';
import { CollectedRoomsPage, listKinds, RoomFlatListView, RoomPage } from './roomPages';
import { SupportAudioRooms, type SupportAudioRoomsHandle } from './SupportAudioRooms';
import { useLiveRooms } from './useLiveRooms';

declare global {
  interface TabParams {
    /** `tabIndex`: the place of the main tab to show. */
    VoiceRoomManager: { tabIndex?: number } | undefined;
  }
}

/** The voice-room tab. The server's configuration says which pages it has; each loads itself when it shows. */
export default function VoiceRoomManager({ route, navigation }: TabProps<'VoiceRoomManager'>) {
  const dispatch = useAppDispatch();
  const configured = useAppSelector((state) => state.checkRegisterReducer.audioMainTabs);
  // A tab without a key gets no page, so places in this list can differ from those in the
  // configuration.
  const tabs = useMemo(() => configured.filter(({ k }) => k), [configured]);
  const labels = useMemo(() => tabs.map(labelOf), [tabs]);
  const tabIndex = route.params?.tabIndex;
  // The place counts in the full configuration, tabs without a key included. Number() also takes
  // the text that a link brings, and a place outside the list gives undefined.
  const askedKey = tabIndex === undefined ? undefined : configured[Number(tabIndex)]?.k;
  // Android's pager drops a turn in the frame that mounts it, so it starts on the page that is asked for.
  const [chosenKey, setChosenKey] = useState(askedKey);
  // Since the choice is a key, the same page is found again when a new configuration moves it.
  const shownIndex = shownIndexOf(tabs, chosenKey);
  const shownKey = tabs[shownIndex]?.k ?? '';
  const pager = useRef<PagedTabViewHandle>(null);
  const audioPage = useRef<SupportAudioRoomsHandle>(null);
  const isActive = useIsActive();

  // The key is given as a function, so the audio page's sub-tab is read when it is needed; a
  // change of sub-tab does not draw this component again.
  useLiveRooms(isActive, () => liveKeyOf(shownKey, audioPage.current?.getCurrentTab()));
  useEffect(() => dispatch(updateAudioMainTabs(shownKey)), [shownKey]);
  useEffect(() => {
    if (isActive) dispatch(getEnteredHistorys());
  }, [isActive]);

  // Where a key occurs twice, the last place wins.
  const showTab = useEvent((key: string) =>
    pager.current?.goToPage(tabs.findLastIndex(({ k }) => k === key)),
  );
  const forgetAsked = () => navigation.setParams({ tabIndex: undefined });
  // Clearing the place after the turn keeps a later return to the screen from turning the page
  // again. It also lets a new link to the same place count as a change.
  const onGoTab = useEvent(() => {
    if (!askedKey || askedKey === shownKey) return;
    showTab(askedKey);
    forgetAsked();
  });
  // A new screen that already starts on the page asked for has used its place, and onGoTab would
  // return before clearing it.
  useMount(() => {
    if (shownIndex !== shownIndexOf(tabs, undefined)) forgetAsked();
  });
  // The timer puts the turn after the current render is committed. A newer place, or the end of
  // the screen, cancels one that is still waiting.
  useEffect(() => {
    const timer = setTimeout(onGoTab);
    return () => clearTimeout(timer);
  }, [tabIndex]);
  // Coming back to the screen does not change tabIndex by itself, so the effect above would not
  // run.
  useOnRefocus(() => setTimeout(onGoTab));

  // A key without a page of its own falls through to the general list, which takes it as
  // childType. A new kind of room therefore needs only the configuration.
  const renderPage = (index: number) => {
    const key = tabs[index].k;
    const showing = { isShown: key === shownKey, isActive };
    if (key === 'recommends') return <RecommendVoiceHome {...showing} onPressAll={showTab} />;
    if (key === 'audio') return <SupportAudioRooms ref={audioPage} {...showing} />;
    if (key === 'collect') return <CollectedRoomsPage {...showing} />;
    if (key === 'ktv' || key === 'fm' || key === 'scene')
      return <RoomPage {...listKinds[key]} {...showing} />;
    return <RoomFlatListView childType={key} {...showing} />;
  };
  // The audio page holds a pager of its own, so the outer one is locked there unless the platform
  // gives inner swipes the first turn.
  return (
    <View style={[styles.screen, { paddingTop: NAV_PADDING }]}>
      <ThemeBackground name="audio_bg" />
      <PagedTabView
        // The configuration may arrive later, with other tabs in other places.
        key={tabs.map(({ k }) => k).join()}
        ref={pager}
        lazy
        locked={shownKey === 'audio' && !innerPagerSwipesFirst}
        tabs={labels}
        initialPage={shownIndex}
        onChangeTab={({ i }) => setChosenKey(tabs[i].k)}
        renderTabBar={(bar) => <AnimatedTabBar {...bar} />}
        renderPage={renderPage}
      />
    </View>
  );
}

/** In view and not covered by the host. On Android the tab stays active in the background. */
function useIsActive(): boolean {
  const isVisible = useScreenVisible({ ignoreBackground: true });
  // Off iOS the selector gives a constant false, so going to the background neither stops the tab
  // nor draws it again.
  const isInBackground = useAppSelector((state) => isIOS() && state.app.appEnterStatus === 0);
  return isVisible && !isInBackground;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.page } });
