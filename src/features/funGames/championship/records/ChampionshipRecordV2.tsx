/*
 * Shows finished matches in two tabs, each a paged list over its own part of the store. The page
 * owns the shown tab's index and the two throttled taps; RecordTab turns its kind into store keys,
 * loads pages through useTabPaging and draws rows with RecordRow. A pressed record goes to the
 * host app together with the user infos of its tab.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { EmptyView } from '@/ui/list/EmptyView';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { useTabPaging } from '@/ui/list/useTabPaging';
import { DefaultTabBar } from '@/ui/tabs/DefaultTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { bold } from '../../parts/looks';
import { Plate } from '../../parts/pictures';
import type { FunGame } from '../../shared/funGameEntries';
import { apiGetChampionshipRecord, type RecordKind } from '../../state/championshipActions';
import type { MatchPlayer, MatchRecord } from '../../state/higGameState';
import { PoolPage, poolColors } from '../poolLooks';
import { RECORD_ROW_HEIGHT, RecordRow, type RecordTaps } from './RecordRow';

declare global {
  interface RouteParams {
    ChampionshipRecord: { hig?: FunGame } | undefined;
  }
}

/** The championship's finished matches: everybody's, and the user's own. */
export default function ChampionshipRecordV2() {
  const { getState } = useAppStore();
  // The index tells each tab whether it is in front, and paging uses that to hold back a tab that
  // hasn't been shown.
  const [shown, setShown] = useState(0);
  const openRecordDetail = useThrottle(({ info, game_type, room_id }: MatchRecord, kind: RecordKind) => {
    // The infos are read at the press, so players from pages loaded later are included. The host
    // message takes a plain array, hence toArray.
    const userInfos = getState().higGame[`${kind}UserInfos`].toArray();
    sendMessage({
      action: 'OPEN_CHAMPIONSHIPS_RECORD_DETAIL',
      params: { table_info: info?.table_info, userInfos, game_type, room_id },
    });
  }, 500);
  // This has its own throttle, so opening a record doesn't block a profile tap, nor the other way
  // round.
  const onPressProfile = useThrottle((userInfo: MatchPlayer) => openProfile(userInfo.id, { userInfo }), 500);

  return (
    <PoolPage title="赏金挑战赛战绩">
      <PagedTabView
        lazy
        tabs={[tranlationText('全服战报'), tranlationText('我的战绩')]}
        onChangeTab={({ i }) => setShown(i)}
        renderTabBar={(bar) => (
          <Plate picture={require('@assets/img/fun_games/pool/record_tabs.png')} style={styles.bar}>
            <DefaultTabBar
              {...bar}
              tabButton={styles.tab}
              customTextStyle={styles.label}
              indicatorContainer={styles.indicator}
            />
          </Plate>
        )}
        renderPage={(index) => (
          <RecordTab
            kind={index === 0 ? 'publicRecord' : 'record'}
            isShown={index === shown}
            {...{ openRecordDetail, onPressProfile }}
          />
        )}
      />
    </PoolPage>
  );
}

/**
 * Changing tabs renders the page again, but memo spares a tab whose props are the same. That works
 * only while both tap functions keep their identity.
 */
const RecordTab = memo(function RecordTab(props: RecordTaps & { kind: RecordKind; isShown: boolean }) {
  const { kind, isShown, openRecordDetail, onPressProfile } = props;
  // The kind is the prefix of the store keys: 'record' reads recordList and recordListSkip,
  // 'publicRecord' reads publicRecordList and publicRecordListSkip. Renaming a key in the store
  // breaks this pattern.
  const records = useAppSelector(({ higGame }) => higGame[`${kind}List`]);
  const isFirstPage = useAppSelector(({ higGame }) => higGame[`${kind}ListSkip`] === 0);
  // The rows of an earlier visit are shown as they are, and paged on from.
  const [isHeld] = useState(kind === 'record' && !records.isEmpty());
  const paging = useTabPaging({
    isShown,
    isEmpty: records.isEmpty(),
    isHeld,
    // Loading from the top asks with skip 0, whatever the store holds from before.
    first: (state) => apiGetChampionshipRecord(state, kind, 0),
    next: (state) => {
      const { higGame } = state;
      // Null tells the paging that there is nothing more to ask for. The two end flags don't
      // follow the prefix pattern, so they are chosen by hand.
      if (kind === 'record' ? higGame.noMoreRecords : higGame.noMorePublicRecords) return null;
      // The next skip is built from the values in the store: skip 0 with limit 10 asks for 10, and
      // skip 10 then asks for 20.
      return apiGetChampionshipRecord(state, kind, higGame[`${kind}ListSkip`] + higGame[`${kind}ListLimit`]);
    },
  });
  // A stable function keeps the list from seeing a new renderer at each render of the tab.
  const renderRow = useCallback(
    (record: MatchRecord) => <RecordRow {...{ record, kind, openRecordDetail, onPressProfile }} />,
    [kind, openRecordDetail, onPressProfile],
  );
  // Rows have to be exactly RECORD_ROW_HEIGHT high, since the list is told the height and doesn't
  // learn it from the row.
  return (
    <PagedList
      onDark
      testID={`${kind}-list`}
      rows={records}
      renderRow={renderRow}
      rowHeight={RECORD_ROW_HEIGHT}
      paging={paging}
      empty={isFirstPage ? null : <EmptyView nullText={tranlationText('没有对战记录')} />}
      footer={<LoadMoreFooter isNoMore={paging.ended} />}
      contentContainerStyle={listEnd}
    />
  );
});

const styles = StyleSheet.create({
  bar: { marginHorizontal: scaleSizeW(30) },
  tab: { width: scaleSizeW(320), marginLeft: 0 },
  label: bold(32),
  indicator: { bottom: 3, backgroundColor: poolColors.gold },
});
