/*
 * Puts the lobby together: header, room tabs and two dialogs, with a loading or retry face as long
 * as no game types are known. `useLobbyTaps` supplies the handlers for all these parts, and
 * `useListedGames` the games for the dialog of further ones. Mounting fetches missing settings and
 * checks for a leftover dialog mark; leaving prepares the store for the next visit.
 */
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { updateHigGameFillter } from '@/core/store/state/appActions';
import { useMount } from '@/ui/hooks/useMount';
import { FailedFace, LoadingFace } from '@/ui/list/faces';
import { usePaging } from '@/ui/list/usePaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { colors } from '@/ui/theme/theme';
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
  // Selects a boolean, so this selector causes a redraw when the types appear or vanish, not at
  // each change to them.
  const hasTypes = useAppSelector(({ higGame }) => !higGame.higTypes.isEmpty());

  // The championships are asked for just when none are held. The cleanup asks for the game types
  // again, so a later visit can start with newer ones, and resets the filter, which lives in the
  // store and would otherwise outlast the page.
  useMount(() => {
    if (getState().higGame.championshipsMap.isEmpty()) dispatch(apiChampionshipsConfig());
    dispatch(reportCurrentModalErrorLog('componentDidMount'));
    return () => {
      dispatch(reportCurrentModalErrorLog('componentWillUnmount'));
      dispatch(apiHigTypes());
      dispatch(updateHigGameFillter({ fillter: noFilter }));
    };
  });

  // The dialogs stand outside the condition, so they stay mounted when the types come or go.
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
  // A successful answer fills the store, and the page then replaces this face with the tabs. An
  // answer without games leaves the types empty, so it ends in the retry face just like a failure.
  const { loading, busy, retry } = usePaging({ first: () => higTypesRequest });
  return loading || busy ? <LoadingFace /> : <FailedFace onRetry={retry} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.card } });
