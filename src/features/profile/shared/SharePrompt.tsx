import { type Ref, useImperativeHandle, useState } from 'react';
import { useAppSelector } from '@/core/store/connect';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { SHARE_PROMPT, ShareFriendsModal, type ShareKind, startShare } from './ShareFriendsModal';

export interface SharePromptHandle {
  /** Shows the prompt, or shares at once where the configuration has switched it off. */
  share(): void;
}

/** The share entry of a screen, with its dialog. */
export function SharePrompt({ ref, type }: { ref: Ref<SharePromptHandle>; type: ShareKind }) {
  const prompts = useAppSelector((state) => state.checkRegisterReducer.data?.share_new_modal !== false);
  const userName = useAppSelector((state) => state.userInfoReducer.data?.name);
  const mayShow = useMayShow(SHARE_PROMPT);
  const [visible, setVisible] = useState(false);

  useImperativeHandle(ref, () => ({
    share: () => (prompts ? setVisible(true) : startShare(type, userName)),
  }));

  if (!prompts || !mayShow) return null;
  return <ShareFriendsModal {...{ visible, type, userName }} onClose={() => setVisible(false)} />;
}
