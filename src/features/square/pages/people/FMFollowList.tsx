/*
 * Pages through the hosts the reader follows and shows a row for those with a room id. usePaging
 * runs the requests described by pages, the rows come from fmConcernList in the store, and on
 * leaving the same clearing action as on the following page is dispatched.
 */
import { useMemo } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useAppSelector } from '@/core/store/connect';
import { clearConcernDataRecord } from '@/features/square/state/followListActions';
import type { Fans } from '@/features/square/state/records';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { skipPages } from '@/ui/list/skipPages';
import { usePaging } from '@/ui/list/usePaging';
import { Page } from '@/ui/page/Page';
import { EmptyNotice, Hairline } from '../frame';
import { FMFollowCell } from './FMFollowCell';
import { useLeaveFollowList } from './useLeaveFollowList';

declare global {
  interface RouteParams {
    FMFollowList: undefined;
  }
}

const pages = skipPages({
  api: apiPaths.API_GET_FOLLOW_FM_HOST,
  success: actionType.UPDATE_FOLLOW_FM_HOST_LIST,
});
/**
 * Kept outside the component so that the list gets the same function at each render.
 */
const renderHost = (host: Fans) => <FMFollowCell host={host} />;

/** The followed hosts who are live now. */
export default function FMFollowList() {
  const paging = usePaging(pages);
  const hosts = useAppSelector((state) => state.concernList.fmConcernList);
  // A missing roomInfo or an empty id drops the host: five loaded hosts of whom two have a room
  // give two rows, and none with a room gives the empty notice.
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
