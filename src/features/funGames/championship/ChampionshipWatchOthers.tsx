import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { EmptyView } from '@/ui/list/EmptyView';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { usePaging } from '@/ui/list/usePaging';
import { RoomGrid } from '../parts/RoomGrid';
import { apiGetChampionshipWatchOthers } from '../state/championshipActions';
import { enterListedRoom } from '../state/gameStartActions';
import { PoolPage } from './poolLooks';

declare global {
  interface RouteParams {
    ChampionshipWatchOthers: undefined;
  }
}

/** The championship's matches that are being played now. */
export default function ChampionshipWatchOthers() {
  const rooms = useAppSelector(({ higGame }) => higGame.watchOthers);
  const isFirstPage = useAppSelector(({ higGame }) => higGame.watchOthersPage === 1);
  const enterFunGames = useThrottle(enterListedRoom, 500);
  const paging = usePaging({
    first: () => apiGetChampionshipWatchOthers(1),
    next: ({ higGame }) =>
      higGame.noMoreWatchOthers ? null : apiGetChampionshipWatchOthers(higGame.watchOthersPage + 1),
  });
  return (
    <PoolPage title="赏金挑战赛观战">
      <RoomGrid
        onDark
        testID="running-matches"
        rows={rooms}
        paging={paging}
        onPressRoom={enterFunGames}
        empty={isFirstPage ? null : <EmptyView nullText={tranlationText('没有观战记录')} />}
        footer={<LoadMoreFooter isNoMore={paging.ended} titleColor="#FFFFFF" />}
      />
    </PoolPage>
  );
}
