/*
 * Lays out the lobby: a header over tabs of rooms, with two modals that stay mounted beside them.
 * `useLobbyTaps` supplies the handlers and the modals' props, so this component holds no state of
 * its own. The tabs wait for the game types in the store; `MissingTypes` requests them meanwhile,
 * and their arrival swaps it out.
 */
import { StyleSheet, View } from 'react-native';
import { updateHigGameFillter } from '@/actions/appState';
import { FailedFace, LoadingFace } from '@/components/list/faces';
import { PageHeader } from '@/components/PageHeader';
import { colors } from '@/components/theme';
import { useMount } from '@/hooks/useMount';
import { usePaging } from '@/hooks/usePaging';
import { useAppSelector, useAppStore } from '@/store/connect';
import { tranlationText } from '@/utils/tranlation';
import { FunGamesModal } from '../shared/FunGamesModal';
import { apiChampionshipsConfig, apiHigTypes, higTypesRequest } from '../state/gameStartActions';
import { noFilter } from '../state/higGameState';
import { LobbyHeader } from './LobbyHeader';
import { MoreGamesModal } from './MoreGamesModal';
import { RoomTabs } from './RoomTabs';
import { useListedGames } from './useListedGames';
import { reportCurrentModalErrorLog, useLobbyTaps } from './useLobbyTaps';

declare global {
  interface RouteParams {
    HigHomePage: undefined;
  }
}

/** The lobby of the fun games: what can be started, over the rooms in which it is being played. */
export default function HigHomePage() {
  const { dispatch, getState } = useAppStore();
  const taps = useLobbyTaps();
  const { more } = useListedGames();
  // Selecting a boolean instead of the list means that this selector causes a render only when the
  // list becomes empty or filled.
  const hasTypes = useAppSelector(({ higGame }) => !higGame.higTypes.isEmpty());

  useMount(() => {
    // Read once at mount: championships already held from an earlier visit are not asked for
    // again.
    if (getState().higGame.championshipsMap.isEmpty()) dispatch(apiChampionshipsConfig());
    dispatch(reportCurrentModalErrorLog('componentDidMount'));
    return () => {
      dispatch(reportCurrentModalErrorLog('componentWillUnmount'));
      // Asking on the way out renews the types for the next visit without changing the tabs under
      // the user's finger.
      dispatch(apiHigTypes());
      // The filter lives in the store and would outlast the page. Each `RoomTab` starts out
      // assuming `noFilter`, so a leftover one would make its held rooms look stale.
      dispatch(updateHigGameFillter({ fillter: noFilter }));
    };
  });

  return (
    <View style={styles.page}>
      <PageHeader title={tranlationText('趣味游戏')} />
      {hasTypes ? (
        <RoomTabs onPressRoom={taps.enterVoiceRoom}>
          <LobbyHeader {...taps.header} />
        </RoomTabs>
      ) : (
        <MissingTypes />
      )}
      <MoreGamesModal {...taps.moreGames} games={more} />
      <FunGamesModal {...taps.chooser} />
    </View>
  );
}

/** The games are asked for when the app starts; without that answer the lobby would stay blank. */
function MissingTypes() {
  const { loading, busy, retry } = usePaging({ first: () => higTypesRequest });
  return loading || busy ? <LoadingFace /> : <FailedFace onRetry={retry} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.card } });
