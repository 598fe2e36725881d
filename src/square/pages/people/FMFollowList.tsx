/*
 * Lists followed hosts who have a room at the moment. Paging brings the hosts into the store, and
 * the choice of who is live is made here from what was loaded. Leaving the screen clears the
 * record and renews the user's own through useLeaveFollowList.
 */
import { useMemo } from 'react';
import { LoadMoreFooter } from '@/components/LoadMoreFooter';
import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/Page';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { usePaging } from '@/hooks/usePaging';
import { clearConcernDataRecord } from '@/square/state/followListActions';
import type { Fans } from '@/square/state/records';
import { useAppSelector } from '@/store/connect';
import { EmptyNotice, Hairline } from '../frame';
import { skipPages } from '../skipPages';
import { FMFollowCell } from './FMFollowCell';
import { useLeaveFollowList } from './useLeaveFollowList';

declare global {
  interface RouteParams {
    FMFollowList: undefined;
  }
}

/**
 * Built once outside the component, like renderHost, so that paging and list get the same objects
 * at each render.
 */
const pages = skipPages({
  api: apiPaths.API_GET_FOLLOW_FM_HOST,
  success: actionType.UPDATE_FOLLOW_FM_HOST_LIST,
});
const renderHost = (host: Fans) => <FMFollowCell host={host} />;

/** The followed hosts who are live now. */
export default function FMFollowList() {
  const paging = usePaging(pages);
  const hosts = useAppSelector((state) => state.concernList.fmConcernList);
  // A host counts as live when the room has an id. Three loaded hosts without one give no rows, so
  // the empty notice appears although the store isn't empty.
  const liveHosts = useMemo(() => hosts.filter(({ roomInfo }) => roomInfo?.id), [hosts]);
  useLeaveFollowList(clearConcernDataRecord);
  return (
    <Page title="我的关注">
      <PagedList
        rows={liveHosts}
        renderRow={renderHost}
        paging={paging}
        ItemSeparatorComponent={Hairline}
        empty={<EmptyNotice text="关注的主播还未开播，快去关注下目前在播有趣的主播吧~" />}
        footer={<LoadMoreFooter isNoMore />}
      />
    </Page>
  );
}
