/*
 * Shows the friends from the store as a paged list, with faces for an empty list and a failed
 * load. Loading is left to the object from `createContactRefresh`, which works on the store and
 * reports back whether it succeeded. It is set going by the mount, by a pull, by the retry button
 * or by the `RN_UPDATE_CONTACT` event.
 */
import { memo, useRef, useState } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { SharePrompt, type SharePromptHandle } from '@/features/profile/shared/SharePrompt';
import type { FriendRow } from '@/socialData/types';
import { useEvent } from '@/ui/hooks/useEvent';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { EmptyFace, FailedFace } from '@/ui/list/faces';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { UpdateTime } from '../parts/UpdateTime';
import { useFriendPaging } from '../parts/useListPaging';
import { ROW_HEIGHT } from '../shared/MessageRow';
import { shownFriends } from '../state/localPages';
import { ContactHeader } from './ContactHeader';
import { ContactItem } from './ContactItem';
import { createContactRefresh } from './contactRefresh';

/**
 * Also decides on the footer: nine friends show none, ten do.
 */
const FIRST_ROWS = 9;

/**
 * Outside the component, so the list gets the same function at each render.
 */
const renderRow = (friend: FriendRow) => <ContactItem item={friend} />;

/** The friends, those who are playing first. Without `loadsAtOnce` it loads when the tab tells it to. */
export const Contact = memo(function Contact({ loadsAtOnce }: { loadsAtOnce: boolean }) {
  const store = useAppStore();
  const friends = useAppSelector(shownFriends);
  const [hasFailed, setFailed] = useState(false);
  // Made once by the initializer and kept for the life of the component. A later success clears
  // the failure again.
  const [refresh] = useState(() => createContactRefresh(store, (ok) => setFailed(!ok)));
  const paging = useFriendPaging(refresh.pull, hasFailed);
  const sharePrompt = useRef<SharePromptHandle>(null);
  // Does nothing while the prompt is not mounted.
  const share = useEvent(() => sharePrompt.current?.share());

  // The tags are fetched at once in either case; only the friends wait for the tab.
  useMount(() => {
    if (loadsAtOnce) refresh.download();
    refresh.loadTags();
  });
  // A ref, since no rendering depends on it. Without `loadsAtOnce` the first event passes true to
  // `update` and later ones false; with it, even the first passes false.
  const wasShown = useRef(loadsAtOnce);
  useAppEvent('RN_UPDATE_CONTACT', () => {
    // The flag must be read before the next line sets it, or no event would count as the first
    // showing.
    void refresh.update(!wasShown.current);
    wasShown.current = true;
  });

  return (
    <>
      <UpdateTime />
      <PagedList
        testID="contacts"
        rows={friends}
        renderRow={renderRow}
        rowHeight={ROW_HEIGHT}
        initialNumToRender={FIRST_ROWS}
        paging={paging}
        header={<ContactHeader onShare={share} />}
        empty={
          <EmptyFace
            picture={require('@assets/img/message/no_friends.png')}
            text={'您还没有好友，赶紧添加好友一起\n游玩Lunvale，让快乐加倍！'}
            action={{ text: '分享邀请', onPress: share }}
          />
        }
        failedFace={<FailedFace onRetry={refresh.download} />}
        footer={
          <>
            {friends.length > FIRST_ROWS ? <LoadMoreFooter isNoMore={paging.ended} /> : null}
            <PaddingBottomTab />
          </>
        }
      />
      <SharePrompt ref={sharePrompt} type="share_friends" />
    </>
  );
});
