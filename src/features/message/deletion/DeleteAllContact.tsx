import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { getFriendList } from '@/socialData/state/friendActions';
import type { FriendRow } from '@/socialData/types';
import { useFriendPaging } from '../parts/useListPaging';
import { shownFriends } from '../state/localPages';
import { removeFriends } from '../state/removeSeveral';
import { DeleteSeveral, type DeletionKind } from './DeleteSeveral';

declare global {
  interface RouteParams {
    DeleteAllContact: undefined;
  }
}

const kind: DeletionKind<FriendRow> = {
  title: '好友',
  question: '你确定要删除选中的好友吗？',
  nothingTicked: '请选择要删除的好友',
  idOf: ({ id }) => id,
  describe: ({ name, image }, remark) => ({ name: remark || name, image }),
  remove: removeFriends,
};

export default function DeleteAllContact() {
  const dispatch = useAppDispatch();
  const friends = useAppSelector(shownFriends);
  const paging = useFriendPaging(() => dispatch(getFriendList(1)));
  return <DeleteSeveral kind={kind} rows={friends} paging={paging} hasFooter={friends.length >= 9} />;
}
