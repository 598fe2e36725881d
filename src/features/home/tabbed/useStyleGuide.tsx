/*
 * Decides from a stored record whether the style guide is due, shows it, and records that it was
 * finished. Either way the password check is dispatched afterwards, at once or after the last
 * step.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { storageKeys } from '@/constants/storageKeys';
import { useAppDispatch } from '@/core/store/connect';
import { WaitingDialog } from '@/ui/dialog/WaitingDialog';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import { checkFbLoginSetPassword } from '../state/passwordPrompt';
import { readStored, storeValue } from '../state/readStored';
import { AppNewStyleGuide } from './AppNewStyleGuide';

/** The guide is shown once on a device; the check for a missing password waits for it. `guide` is for `StyleGuide`. */
export function useStyleGuide() {
  const dispatch = useAppDispatch();
  const [gudieStyleVisible, setVisible] = useState(false);
  const isOpen = useIsOpen();

  const decide = (record: { finished?: boolean } | null) => {
    // The record is read before this runs, and the home may have closed meanwhile.
    if (!isOpen()) return;
    // No record or `finished: false` shows the guide; a record without that field counts as
    // finished.
    if (record && record.finished !== false) return dispatch(checkFbLoginSetPassword());
    setVisible(true);
  };
  const onFinishGudie = () => {
    setVisible(false);
    storeValue(storageKeys.ON_FINISH_GUIDE_STYLE, { finished: true });
    dispatch(checkFbLoginSetPassword());
  };

  return {
    checkGuide: () => dispatch(readStored(storageKeys.ON_FINISH_GUIDE_STYLE, decide)),
    guide: { wanted: gudieStyleVisible, onFinishGudie },
  };
}

export function StyleGuide({ wanted, onFinishGudie }: ReturnType<typeof useStyleGuide>['guide']) {
  // Losing focus withdraws the guide without finishing it, so it is wanted again on return.
  const isFocused = useIsFocused();
  return (
    <WaitingDialog name="AppNewStyleGuide" wanted={wanted && isFocused}>
      {(visible) => <AppNewStyleGuide visible={visible} onFinishGudie={onFinishGudie} />}
    </WaitingDialog>
  );
}
