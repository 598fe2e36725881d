import { memo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { readRows } from '@/core/store/answers';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { isWithin } from '@/core/utils/isWithin';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { BannerView } from '@/features/home/shared/BannerView';
import { HotRoom } from '@/features/home/shared/HotRoom';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { getAudioOperaList } from '@/features/square/state/operaListActions';
import { useEvent } from '@/ui/hooks/useEvent';
import { useOnSignIn } from '@/ui/hooks/useOnSignIn';
import { EmptyFace, FailedFace, LoadingFace } from '@/ui/list/faces';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { Sections } from '@/ui/page/SectionGuard';
import { FRESH_FOR, type Showing, useOnShow } from '../../shared/roomList/useRoomList';
import { reloadCollectedRooms } from '../../state/roomSources';
import { getAudioMainData, getEnteredHistorys } from '../../state/voiceRoomActions';
import { enterRecommendedRoom, type Room } from '../enterVoiceRoom';
import { EntryButtons } from './EntryButtons';
import { AudioCollectRoomsView, AudioRecommendRoomsView, FMRoom } from './sections';

interface RecommendVoiceHomeProps extends Showing {
  /** Shows the main tab with this key, where there is one. */
  onPressAll: (key: string) => void;
}

/** Banners, the ways to a new room, recommended rooms, and the user's collected and visited ones. */
export const RecommendVoiceHome = memo(function RecommendVoiceHome({
  onPressAll,
  ...showing
}: RecommendVoiceHomeProps) {
  const dispatch = useAppDispatch();
  const { status, retry } = useRecommendLoads(showing);
  const banners = useAppSelector((state) => state.operaReducer.audioOperaData);
  const sections = useAppSelector((state) => state.voiceMainReducer.audioMainData);
  const history = useAppSelector((state) => state.audioMainData.enteredHistorys);
  const themeTitleIcon = useAppSelector((state) => wornTheme(state)?.audio_hot_title_icon);
  const onPress = useEvent((room: Room, from?: string) => dispatch(enterRecommendedRoom(room, from)));

  const [audioRooms, fmRooms, ktvRooms] = ['audioRooms', 'fmRooms', 'ktvRooms'].map((key) =>
    roomsOf(sections.get(key)),
  );
  const visited = roomsOf(history?.entered_rooms);
  const isEmpty = [audioRooms, fmRooms, ktvRooms, visited].every((rooms) => rooms.length === 0);
  const section = { themeTitleIcon, onPress };
  return (
    <ScrollView
      testID="recommended-rooms"
      // The dialogs of its sections have fields: it would take the first tap on their buttons to close the keyboard.
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <Sections>
        {banners?.datas?.length ? (
          <BannerView
            operaDate={banners}
            autoplay={showing.isShown && showing.isActive}
            bannerW={WINDOW_WIDTH}
          />
        ) : null}
        <EntryButtons />
        {isEmpty ? (
          <View style={styles.face}>
            {status === 'loading' ? <LoadingFace /> : null}
            {status === 'failed' ? <FailedFace onRetry={retry} /> : null}
            {status === 'loaded' ? <EmptyFace text="暂时没有房间" /> : null}
          </View>
        ) : null}
        <HotRoom
          {...section}
          title="语音房"
          supperHot
          roomList={audioRooms}
          onPressMore={() => onPressAll('audio')}
        />
        <FMRoom {...section} roomList={fmRooms} onPressMore={() => onPressAll('fm')} />
        <AudioCollectRoomsView {...section} />
        <AudioRecommendRoomsView {...section} itemDatas={visited} />
      </Sections>
      <PaddingBottomTab />
    </ScrollView>
  );
});

const roomsOf = (list: readonly Room[] | undefined) => readRows(list) ?? [];

function useRecommendLoads(showing: Showing) {
  const dispatch = useAppDispatch();
  const lastRefreshTime = useRef(0);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = (withOwnRooms: boolean) => {
    lastRefreshTime.current = Date.now();
    setStatus('loading');
    dispatch(getAudioMainData((ok) => setStatus(ok ? 'loaded' : 'failed')));
    dispatch(getAudioOperaList());
    if (!withOwnRooms) return;
    dispatch(getEnteredHistorys());
    dispatch(reloadCollectedRooms());
  };
  useOnShow(showing, (isTurn) => {
    if (!isWithin(FRESH_FOR, lastRefreshTime.current)) load(isTurn);
  });
  useOnSignIn(() => load(true));
  return { status, retry: () => load(true) };
}

const styles = StyleSheet.create({
  page: { paddingTop: scaleSizeW(20), gap: scaleSizeW(30) },
  face: { minHeight: scaleSizeW(560) },
});
