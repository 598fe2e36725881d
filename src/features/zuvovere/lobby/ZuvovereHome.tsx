/*
 * Puts the lobby screen together and holds the state that its dialogs share. Taps in the header
 * pass through `useHeaderTaps`, which may open a dialog; a chosen mode passes through
 * `useModeEntry`, which is given the exam's gate and a way to put an entry on hold for the video
 * guide. On mounting, four requests fetch the player's data and the lobby's settings.
 */
import { useState } from 'react';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { useAppDispatch } from '@/core/store/connect';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useMount } from '@/ui/hooks/useMount';
import { useOnSignIn } from '@/ui/hooks/useOnSignIn';
import { ExamFlow } from '../exam/ExamFlow';
import { NewbieGuide } from '../exam/NewbieGuide';
import { RobotTutorial } from '../exam/RobotTutorial';
import { useExamFlow } from '../exam/useExamFlow';
import { NightScreen } from '../parts/NightScreen';
import { CreateZuvovere } from '../shared/CreateZuvovere';
import { lobbyRule } from '../state/levelGate';
import {
  getLockTypeConfig,
  updateWolfDisplayConfig,
  updateWolfRecommendConfig,
  updateZuvovereData,
} from '../state/lobbyRequests';
import { SearchZuvovere } from './dialogs/SearchZuvovere';
import { VideoGuideModalView } from './dialogs/VideoGuideModalView';
import { WolfKingModal } from './dialogs/WolfKingModal';
import { type LobbyDialog, useHeaderTaps } from './header/useHeaderTaps';
import { LobbyTabs } from './LobbyTabs';
import { useModeEntry } from './modes/useModeEntry';

/**
 * Adds this screen to the app-wide route types; `undefined` means that it is opened without
 * parameters.
 */
declare global {
  interface RouteParams {
    ZuvovereHome: undefined;
  }
}

/** The lobby of the game: what can be played and watched. The games themselves run in the host. */
export default function ZuvovereHome() {
  const dispatch = useAppDispatch();
  const exam = useExamFlow(lobbyRule);
  // One value for the create, search and wolf king dialogs, so at most one of them is open.
  const [dialog, setDialog] = useState<LobbyDialog | null>(null);
  // The entry on hold while the video guide is up; null means no guide.
  const [entryAfterVideo, setEntryAfterVideo] = useState<EnterRoomParams | null>(null);
  const onClick = useHeaderTaps(setDialog);
  const onEnter = useModeEntry(exam.passGate, setEntryAfterVideo);
  const closeDialog = () => setDialog(null);

  useMount(() => {
    dispatch(updateZuvovereData());
    dispatch(updateWolfDisplayConfig());
    dispatch(updateWolfRecommendConfig());
    dispatch(getLockTypeConfig());
  });
  // A sign-in can change the player, so the player's data is fetched again.
  useOnSignIn(() => dispatch(updateZuvovereData()));
  // The key does the same as the back button in the lobby. Returning true marks it as handled, so
  // the default action doesn't run as well.
  useBackKey(() => {
    onClick('pop');
    return true;
  });

  return (
    <NightScreen>
      <LobbyTabs onClick={onClick} onEnter={onEnter} />
      <NewbieGuide onPress={exam.openExam} />
      <CreateZuvovere
        appPage="wolf"
        createModalVisible={dialog === 'create'}
        cancelFunc={closeDialog}
        onClose={closeDialog}
      />
      <VideoGuideModalView data={entryAfterVideo} onClose={() => setEntryAfterVideo(null)} />
      <ExamFlow {...exam.dialogs} currentPageKey="ZuvovereHome" haveMask={false} />
      <RobotTutorial />
      <SearchZuvovere visible={dialog === 'search'} onClose={closeDialog} />
      <WolfKingModal visible={dialog === 'wolfKing'} onClose={closeDialog} />
    </NightScreen>
  );
}
