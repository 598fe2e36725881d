import { useState } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import type { PostActions } from '@/features/square/shared/actions/usePostActions';
import { replyToComment, toggleCommentLike } from '@/features/square/state/commentRequests';
import type { HandleData } from '@/features/square/state/momentActions';
import { posterOf } from '@/features/square/state/postKinds';
import type { OptionModalViewProps } from '@/ui/dialog/OptionModalView';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { colors } from '@/ui/theme/theme';
import { type CommentMenu, commentMenu, permissionMenu, permissionsOf } from './commentMenus';
import type { CommentCallbacks } from './rows/ReplyCell';
import type { DetailPageData } from './useDetailPage';

/** What the comments' rows can do, and the sheet that they open. The callbacks never change. */
export function useCommentActions(page: DetailPageData, pageKey: string, { report }: PostActions) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const threadGuard = useTapGuard();
  const latest = useEvent(() => page);
  const [menu, setMenu] = useState<CommentMenu>({ options: [] });
  const [visible, setVisible] = useState(false);

  const [callbacks] = useState((): CommentCallbacks => {
    const gated = (action: (handle: HandleData) => void) => (handle: HandleData) =>
      withAccount(() => action(handle));
    const open = (next: CommentMenu) => {
      setMenu(next);
      setVisible(true);
    };
    return {
      onPressMore: gated((handle) => {
        const { post } = latest();
        const isAdministrator = Boolean(store.getState().configReducer.administrator);
        const onMarked = () => latest().refreshReplyList(false);
        const own = post && commentMenu(handle.item, { post, pageKey, isAdministrator, onMarked });
        if (own) open(own);
        else report(handle);
      }),
      onPressPermission: gated(({ item }) => open(permissionMenu(item, permissionsOf(store.getState())))),
      onPressMessage: gated(({ item }) => {
        const answered = { id: item._id, name: posterOf(item)?.name, anonymous: item.anonymous };
        dispatch(replyToComment(answered, latest().reloadComments));
      }),
      onPressPraise: gated(({ item }) => dispatch(toggleCommentLike(item))),
      onPressReplyMore: gated(({ item, index }) =>
        threadGuard(() => push('MomentReply', { item, index, posterMoment: latest().post })),
      ),
    };
  });

  const choose = (row: number) => {
    setVisible(false);
    menu.options[menu.title ? row - 1 : row]?.run(dispatch);
  };
  const sheet: OptionModalViewProps = {
    visible,
    title: menu.title,
    optionArray: menu.options.map(({ label }) => tranlationText(label)),
    optionTextColor: menu.title ? colors.danger : undefined,
    selectItemFunc: choose,
    onClose: () => setVisible(false),
  };
  return { callbacks, sheet };
}
