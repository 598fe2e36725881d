import { memo, useEffect, useRef, useState } from 'react';
import { checkNotifyAuthority as askHost } from '@/core/host/rnToNativeUtils';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { setNotifModalVisible } from '@/core/store/state/configActions';
import { checkNotifyAuthority, noteReminder } from '@/core/store/state/notifyAuthority';
import { updateGroupInfo } from '@/socialData/state/groupActions';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { useEvent } from '@/ui/hooks/useEvent';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { CHATS_PAGE } from '../parts/pages';
import { NotifyModal, openNotifySettings } from './NotifyModal';

/** Time for the shell's own check, which sets the store's flag when the app comes back. */
const UPDATE_DELAY = 300;

/** Shows the dialog that asks for notifications as the store's flag says, when the user looks at the conversations. */
export const NotifyPrompt = memo(function NotifyPrompt() {
  const { dispatch, getState } = useAppStore();
  const [visible, setVisible] = useState(false);
  const isSelected = useRef(true);
  const isOnTop = useScreenVisible({ ignoreBackground: true });
  const isInForeground = useAppSelector((state) => state.app.appEnterStatus === 1);
  const guard = useTapGuard();

  const update = useDebounce(() => {
    const isWanted = getState().configReducer.notifyModalVisible;
    if (isWanted && !visible) void noteReminder({ showModalTime: Date.now() });
    setVisible(isWanted);
  }, UPDATE_DELAY);

  useMount(() => checkNotifyAuthority(dispatch, update));
  useAppEvent('ACTION_MESSAGE_TAB_CHANGE', ({ index }) => {
    isSelected.current = index === CHATS_PAGE;
    if (isSelected.current) update();
  });
  useOnReturn(isOnTop && isInForeground, () => isSelected.current && update());
  useOnReturn(isInForeground, () => {
    const { notify } = getState().configReducer.authority;
    askHost((error, isAllowed) => {
      if (!error && Boolean(isAllowed) !== notify && isSelected.current && isOnTop)
        dispatch(updateGroupInfo());
    });
  });

  const putOff = () => {
    dispatch(setNotifModalVisible(false));
    update();
  };
  return (
    <WaitingDialog name="NotifyModal" wanted={visible && isOnTop}>
      {(isShown) => (
        <NotifyModal
          visible={isShown}
          onPress={(answer) => guard(answer === 'confirm' ? openNotifySettings : putOff)}
        />
      )}
    </WaitingDialog>
  );
});

/** Runs when the condition holds again after it did not. */
function useOnReturn(holds: boolean, action: () => unknown): void {
  const held = useRef(holds);
  const onReturn = useEvent(action);
  useEffect(() => {
    if (holds && !held.current) onReturn();
    held.current = holds;
  }, [holds]);
}
