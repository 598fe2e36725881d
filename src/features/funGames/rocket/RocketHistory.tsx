/*
 * Loads the user's rocket matches when the screen opens and lists them on a full-screen picture
 * under a title band. The request names a success action, and the rows are read from the store,
 * not from the call's result. Pressing a player in a match opens that player's profile. On
 * leaving, a screen that the host opened sends the host a message to show its game's home again.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { newActionTypes } from '@/constants/actionTypes';
import type { CallApiOptions } from '@/core/api/callApi';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { listEnd, NAV_PADDING } from '@/core/utils/sizes';
import { openProfile } from '@/features/profile/shared/openProfile';
import type { RocketMatchMode } from '@/features/zuvovere/state/RocketMatchMode';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { lettering, spread } from '../parts/looks';
import { Backdrop, PictureButton, Plate } from '../parts/pictures';
import type { RocketPlayer } from './matchLooks';
import { RocketHistoryItem } from './RocketHistoryItem';

/**
 * Merges the screen's parameters into the app-wide `RouteParams`, from which `ScreenProps` gets
 * the type of `route`. They may be undefined altogether, hence the optional access on closing.
 */
declare global {
  interface RouteParams {
    /** Opened `from` "native", it hands the user back to the host's game when it closes. */
    RocketHistory: { from?: string } | undefined;
  }
}

/**
 * Takes no page number and has no counterpart for further pages, so the list is requested as one
 * page.
 */
const getRocketHistory = (): CallApiOptions => ({
  api: '/rocket/operator/getMatchRecord',
  method: 'GET',
  body: {},
  success: newActionTypes.GET_ROCKET_HISTORY,
});

const gameIdOf = (match: RocketMatchMode) => match.gameId;

/**
 * Kept outside the component so that its identity never changes and `renderRow` depends on `uid`
 * alone.
 */
const onPressUser = (userInfo: RocketPlayer) =>
  openProfile(userInfo.userId, { resetStatusBar: false, userInfo });

/** The user's ranked matches of the rocket game. */
export default function RocketHistory({ route }: ScreenProps<'RocketHistory'>) {
  const matches = useAppSelector(({ zuvovereReducer }) => zuvovereReducer.rocketMatchList);
  const uid = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.uid);
  const closeSelf = useCloseSelf();
  // With `auto` off, the first load is started by hand in the mount callback below.
  const paging = usePaging({ auto: false, first: getRocketHistory });
  useMount(() => {
    paging.refresh();
    // Sent on unmount and not from the back button, so it also goes out when the screen is left in
    // another way, such as by a gesture.
    return () => {
      if (route.params?.from === 'native')
        sendMessage({ action: 'hig_rocket_home', params: { where: 'home' }, type: 'RN_Native' });
    };
  });
  // Rebuilt when `uid` changes, since each item needs it to tell the user from the other players.
  const renderRow = useCallback(
    (data: RocketMatchMode) => <RocketHistoryItem data={data} uid={uid} onPressUser={onPressUser} />,
    [uid],
  );

  // The empty view at the end of the band is as wide as the back button, 64 units, which keeps the
  // title centred under `space-between`. The null faces and footer leave the background bare while
  // the list is loading or empty.
  return (
    <Backdrop
      picture={require('@assets/img/fun_games/rocket/background.jpg')}
      color="#15124A"
      style={{ paddingTop: NAV_PADDING }}
    >
      <Plate picture={require('@assets/img/fun_games/rocket/band.png')} style={styles.band}>
        <PictureButton
          picture={require('@assets/img/fun_games/back.png')}
          label="返回"
          onPress={() => onPress(closeSelf)}
          style={styles.side}
        />
        <Text style={styles.title}>{tranlationText('记录')}</Text>
        <View style={styles.side} />
      </Plate>
      <PagedList
        onDark
        testID="rocket-matches"
        rows={matches}
        idOf={gameIdOf}
        renderRow={renderRow}
        paging={paging}
        initialNumToRender={3}
        empty={null}
        loadingFace={null}
        footer={null}
        contentContainerStyle={listEnd}
      />
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  band: { ...sized(750, 110), ...spread, marginBottom: scaleSizeW(16), paddingHorizontal: scaleSizeW(30) },
  side: sized(64),
  title: lettering(40, '#1B2A9E'),
});
