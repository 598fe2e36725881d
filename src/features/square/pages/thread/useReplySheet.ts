/*
 * Holds the state of a reply's option sheet and turns the chosen option into an action. Calling
 * open stores the reply together with the delete path the reader may use; the sheet props then
 * either send the delete request or, once the sheet has closed, call onReply. The option list and
 * the meaning of an index both come from that stored path, so they agree for as long as the sheet
 * is up.
 */
import { useState } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callOnce } from '@/core/api/callOnce';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { useAppStore } from '@/core/store/connect';
import type { CommentRemovalPath } from '@/features/square/state/postEndpoints';
import type { Moment } from '@/features/square/state/records';
import type { OptionModalViewProps } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTimer } from '@/ui/hooks/useTimer';

interface Thread {
  head: Moment | null;
  /** The reader wrote the post. */
  ownsPost: boolean;
  onReply: (comment: Moment) => void;
}

/** The sheet of a reply: everybody may answer it; its author, the post's author and administrators delete it. */
export function useReplySheet({ head, ownsPost, onReply }: Thread) {
  const { dispatch, getState } = useAppStore();
  const [visible, setVisible] = useState(false);
  const [chosen, setChosen] = useState<{ reply: Moment; deletePath: CommentRemovalPath | null }>();
  const afterClose = useAfterClose();
  const timer = useTimer();

  // The order matters, because a reader can have several roles: an administrator who also owns the
  // post gets the administrator's path. Null means that deleting is not offered.
  const deletePathOf = (reply: Moment) => {
    if (getState().configReducer.administrator) return apiPaths.API_MOMENT_ADMIN_REMOVE_REPLY;
    if (ownsPost) return apiPaths.API_MOMENT_USER_REMOVE_REPLY;
    return reply.isMaster ? apiPaths.API_MOMENT_REMOVE_COMMENT : null;
  };
  const open = useEvent((reply: Moment) => {
    setChosen({ reply, deletePath: deletePathOf(reply) });
    setVisible(true);
  });

  const choose = (index: number) => {
    if (!chosen) return;
    const { reply, deletePath } = chosen;
    setVisible(false);
    // Index 0 means 删除 only if there is a path. Without one the sheet has the single option 回复,
    // which then has index 0 itself.
    if (deletePath && index === 0) {
      dispatch(
        callOnce(`deleteComment:${reply._id}`, {
          api: deletePath,
          body: { comment_id: reply._id },
          loading: true,
          success: actionType.DELETE_MOMENT_REPLY_REPLY,
          others: head ?? undefined,
        }),
      );
    } else {
      // The reply waits for the sheet's closing animation, reported through onAnimationEnd, and
      // then another 50 ms on iOS or 200 ms elsewhere.
      afterClose.hold(() => {
        timer.start(() => onReply(reply), isIOS() ? 50 : 200);
      });
    }
  };

  const sheet: OptionModalViewProps = {
    visible,
    optionArray: (chosen?.deletePath ? ['删除', '回复'] : ['回复']).map((option) => tranlationText(option)),
    selectItemFunc: choose,
    // Closing leaves chosen as it is, so the options do not change while the sheet goes away.
    onClose: () => setVisible(false),
    onAnimationEnd: afterClose.onAnimationEnd,
  };
  return { open, sheet };
}
