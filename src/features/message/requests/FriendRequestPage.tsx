/*
 * Shows the incoming friend requests as a paged list and lets the user answer them one by one or
 * in a batch. The header menu picks a decision, which switches the page to batch mode; rows then
 * put their ids into the selection, and the right header button leads through a confirm dialog to
 * a single dispatch for the ticked ids. Both ways of answering report back through the same
 * callback, so leaving the page can raise one contact update for everything that was accepted.
 */
import { useRef, useState } from 'react';
import { toast } from '@/core/host/toast';
import { raiseAppEvent } from '@/core/platform/host';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { pressInPlace } from '@/core/utils/press';
import { NAV_PADDING } from '@/core/utils/sizes';
import { HeaderMenu } from '@/ui/dialog/HeaderMenu';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { EmptyFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { useSelection } from '@/ui/list/useSelection';
import { Page } from '@/ui/page/Page';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { ConfirmDialog } from '../parts/ConfirmDialog';
import { openCheck } from '../state/friendRequestActions';
import {
  type Decision,
  decideRequest,
  decideRequests,
  markRequestsSeen,
} from '../state/friendRequestChanges';
import { requestPages } from '../state/requestPages';
import { REQUEST_ROW_HEIGHT, RequestItem } from './RequestItem';

/**
 * Merges into the app-wide `RouteParams`, which makes `NewFriend` a known route that takes no
 * parameters.
 */
declare global {
  interface RouteParams {
    NewFriend: undefined;
  }
}

const questions = { accept: '确认要批量添加以下人员吗?', refuse: '确认要批量清除以下人员吗?' };

/** The friend requests, to be answered one by one or several at once. */
export default function FriendRequestPage() {
  const dispatch = useAppDispatch();
  const requests = useAppSelector((state) => state.friendRequest.requetList);
  const paging = useRequestPaging();
  const selection = useSelection();
  const [batch, setBatch] = useState<Decision | null>(null);
  // One state for both overlays, so the menu and the question can never be open together.
  const [dialog, setDialog] = useState<'menu' | 'question' | null>(null);
  // A ref, because the unmount cleanup below is created on mount and would see only the first
  // value of a state. Changing it needs no render either.
  const hasNewFriends = useRef(false);

  // The returned function is the cleanup. It also resets the batch flag in the store, which would
  // otherwise stay set when the page is left in the middle of a batch.
  useMount(() => () => {
    if (hasNewFriends.current) raiseAppEvent('RN_UPDATE_CONTACT', undefined);
    dispatch(openCheck({ openCheck: false }));
  });

  // Once true it stays true: a refusal after an acceptance must not cancel the contact update.
  const noteDecided = (decision: Decision) => {
    hasNewFriends.current ||= decision === 'accept';
  };
  const decideOne = useEvent((decision: Decision, id: string) => {
    const decide = () => dispatch(decideRequest(decision, id, () => noteDecided(decision)));
    // Only a refused request leaves the list.
    if (decision === 'refuse') pressInPlace(decide);
    else decide();
  });
  // Ticks are dropped on entering as well as on leaving. An accepted request can be ticked for
  // refusing but not for accepting, so ticks must not carry over from one mode to the other.
  const setMode = (mode: Decision | null) => {
    selection.clear();
    setBatch(mode);
    dispatch(openCheck({ openCheck: mode !== null }));
  };
  // A refresh may have taken ticked requests off the list.
  const tickedIds = () => [...selection.ids].filter((id) => requests.some((request) => request.id === id));
  // The ids are worked out again on confirming, so a request that went away while the question was
  // open is not sent. Batch mode ends in the callback, not at the press.
  const decideTicked = (decision: Decision) =>
    dispatch(
      decideRequests(decision, tickedIds(), () => {
        noteDecided(decision);
        setMode(null);
      }),
    );
  // Counts the filtered ids, not the raw selection: if the only ticked request has left the list,
  // the user gets the toast and no dialog.
  const askForBatch = () => (tickedIds().length > 0 ? setDialog('question') : toast('请选择需要处理的数据'));

  const right = batch
    ? { rightText: '确定', onPressRight: askForBatch }
    : { rightIcon: iconGlyphs.moreActions, onPressRight: () => setDialog('menu') };
  // The right header button needs at least one request, while cancel depends on batch mode alone,
  // so a batch can still be left when the list has become empty. Loading counts as refreshing only
  // while rows are on screen.
  return (
    <Page
      title="新朋友"
      {...(batch && { leftText: '取消', onPressLeft: () => setMode(null) })}
      {...(requests.size > 0 && right)}
    >
      <PagedList
        testID="friend-requests"
        rows={requests}
        renderRow={(item) => (
          <RequestItem
            item={item}
            batch={batch}
            checked={selection.ids.has(item.id)}
            onToggle={selection.toggle}
            onDecide={decideOne}
          />
        )}
        rowHeight={REQUEST_ROW_HEIGHT}
        paging={paging}
        refreshing={paging.refreshing || (paging.loading && requests.size > 0)}
        empty={
          <EmptyFace
            picture={require('@assets/img/message/no_requests.png')}
            text={'暂无好友申请\n添加其他好友一起相爱相杀'}
          />
        }
      />
      <HeaderMenu
        visible={dialog === 'menu'}
        top={NAV_PADDING + 30}
        entries={[
          { label: '批量添加', run: () => setMode('accept') },
          { label: '批量清除', run: () => setMode('refuse') },
        ]}
        onClose={() => setDialog(null)}
      />
      <ConfirmDialog
        visible={dialog === 'question'}
        question={batch ? questions[batch] : ''}
        onClose={() => setDialog(null)}
        onConfirm={() => batch && decideTicked(batch)}
      />
    </Page>
  );
}

/** The first answer of a visit also marks the requests as seen. */
function useRequestPaging() {
  const dispatch = useAppDispatch();
  // Kept per visit and set by the first answer even if that carried no data, in which case the
  // time passed on is undefined. Later pages and refreshes find it set and dispatch nothing.
  const isMarked = useRef(false);
  return usePaging(
    requestPages(dispatch, ({ data }) => {
      if (!isMarked.current) dispatch(markRequestsSeen(data?.server_time));
      isMarked.current = true;
    }),
  );
}
